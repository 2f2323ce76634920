/*
 * Draws the themes' background motifs as strings of SVG elements, without the enclosing svg
 * element. The strings are built once, when the module loads, and lookOf picks one by theme key; a
 * theme without an entry has no motif. Positions and sizes that look random are derived from an
 * element's index, so a drawing is the same each time. Themes that share a helper differ mainly in
 * colour, count or size.
 */
import { between, intBetween } from '../../story/chance.ts';

/**
 * Joins the drawings for 0 to count - 1 with nothing between them; a count of 0 gives an empty
 * string.
 */
const repeat = (count: number, draw: (n: number) => string) =>
  Array.from({ length: count }, (_, n) => draw(n)).join('');
/**
 * The label keeps several values for the same index apart, such as the three bends of one vein.
 * Colour isn't part of the seed, so all the mineral themes have veins of the same shape.
 */
const at = (n: number, from: number, to: number, what: string) => Math.round(between(from, to, what, n));

/** Spreads points evenly without rows or clusters (the R2 sequence). */
const spread = (n: number) => ({ x: Math.round(((n * 0.75488) % 1) * 400), y: Math.round(((n * 0.56984) % 1) * 640) });

/**
 * Star 1 lands at (302, 365) whatever the count, so raising the count adds stars without moving
 * the earlier ones. The group sets the colour, and each star has its own opacity.
 */
const stars = (count: number, colour: string, from = 1, to = 2.2) =>
  `<g fill="${colour}">${repeat(
    count,
    (n) =>
      `<circle cx="${spread(n).x}" cy="${spread(n).y}" r="${between(from, to, 'r', n).toFixed(1)}" opacity="${between(0.3, 1, 'light', n).toFixed(1)}"/>`,
  )}</g>`;

/** Soft clouds that drift in from both sides. */
const clouds = `<g fill="#fff" opacity=".55">${[
  [-20, 90, 1],
  [300, 210, 1.3],
  [-60, 420, 1.5],
  [260, 560, 1.1],
]
  .map(
    ([x, y, scale]) =>
      `<path transform="translate(${x} ${y}) scale(${scale})" d="M20 60a26 26 0 0 1 6-51 36 36 0 0 1 66-4 28 28 0 0 1 38 26 15 15 0 0 1-4 29z"/>`,
  )
  .join('')}</g>`;

/** Veins of a stone. */
const veins = (colour: string) =>
  `<g fill="none" stroke="${colour}" opacity=".13">${repeat(
    9,
    (n) =>
      `<path stroke-width="${intBetween(1, 9, 'width', n)}" d="M-20 ${n * 84 - 60}C90 ${n * 84 + at(n, -90, 40, 'a')} 190 ${n * 84 + at(n, 20, 130, 'b')} 420 ${n * 84 + at(n, -50, 30, 'c')}"/>`,
  )}</g>`;

/**
 * Each ellipse's centre is repeated in its rotation, so that it tilts in place. Change both
 * together when moving one, or it will swing away from its position.
 */
const pebbles = (colour: string) =>
  `<g fill="${colour}" opacity=".07"><ellipse cx="60" cy="70" rx="130" ry="92" transform="rotate(-18 60 70)"/><ellipse cx="370" cy="250" rx="120" ry="150" transform="rotate(24 370 250)"/><ellipse cx="40" cy="430" rx="110" ry="82" transform="rotate(12 40 430)"/><ellipse cx="300" cy="600" rx="170" ry="96" transform="rotate(-10 300 600)"/></g>`;

/** Broad waves, one behind the other. */
const breeze = `<g fill="#fff" opacity=".24"><path d="M0 250c120-70 200 60 400-30v420H0z"/><path d="M0 380c140 60 220-70 400 10v250H0z"/><path d="M0 520c100-50 260 50 400-20v140H0z"/></g>`;

/**
 * A flower centred on (x, y), with its petals turned in equal steps: 60 degrees apart for six. A
 * petal is 104 long before scaling, so size 1.6 reaches about 166. The opacity belongs to the
 * group, so overlapping petals don't add up to darker patches.
 */
const petals = (x: number, y: number, size: number, count: number, colour: string, opacity = 0.16) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${colour}" opacity="${opacity}">${repeat(count, (n) => `<path transform="rotate(${(n * 360) / count})" d="M0 0c-34-30-34-84 0-104 34 20 34 74 0 104z"/>`)}</g>`;

/**
 * Each row is the point a leaf grows from, just outside the left or right edge, and its clockwise
 * turn in degrees. Unturned, a leaf points right and is 210 long.
 */
const leaves = (colour: string) =>
  `<g fill="${colour}" opacity=".1">${[
    [-10, 190, -40],
    [410, 90, 130],
    [420, 430, 60],
    [-20, 560, -120],
  ]
    .map(
      ([x, y, turn]) =>
        `<path transform="translate(${x} ${y}) rotate(${turn})" d="M0 0C70-90 190-70 210 0 190 70 70 90 0 0z"/>`,
    )
    .join('')}</g>`;

const PAPER = ['#F2545B', '#3E7CB1', '#F7B32B', '#2E9E6B', '#8E5BD0'];

/** Falls along both sides. */
const confetti = repeat(64, (n) => {
  const { x, y } = spread(n);
  // Squeezes each half towards its own edge, leaving roughly 110 to 290 free in the middle: 199
  // becomes 109, 200 becomes 290 and 302 becomes 346. Enough paper lies further in than 50 to
  // remain when a tall phone cuts off the sides.
  const side = x < 200 ? x * 0.55 : 400 - (400 - x) * 0.55;
  const colour = PAPER[n % PAPER.length];
  // A strip of 6 by 12 drawn around its own origin, so it turns about its centre. Half a turn
  // covers every angle, since the strip then looks the same again.
  return `<path transform="translate(${side.toFixed()} ${y}) rotate(${at(n, 0, 180, 'turn')})" fill="${colour}" d="M-3-6h6V6h-6z"/>`;
});

/**
 * What a theme shows on its background, as SVG content of 400 by 640. A tall phone cuts off 50 at the left and right.
 */
export const MOTIFS: Record<string, string> = {
  'starry-night': `${stars(90, '#fff')}<path d="M312 62a27 27 0 1 0 27 38 23 23 0 0 1-27-38z" fill="#F5E6B8"/><path d="M0 600c90-50 150-20 220-34s120-40 180-8v82H0z" fill="#070d24" opacity=".7"/>`,
  confetti,
  rainbow: `<g fill="none" stroke-width="30" opacity=".55">${['#FFD166', '#FFE9A8', '#9BE3B4', '#8AD0FF', '#B9A5FF'].map((colour, n) => `<circle cx="400" cy="640" r="${420 - n * 30}" stroke="${colour}"/>`).join('')}</g>`,
  'block-colors':
    '<path d="M0 0h110v170H0z" fill="#FF8F6B"/><path d="M300 0h100v110H300z" fill="#FFD25E"/><path d="M300 330h100v310H300z" fill="#9ED8C6"/><path d="M0 470h190v170H0z" fill="#B79BF0"/>',
  moon: '<circle cx="330" cy="120" r="150" fill="#fff" opacity=".34"/><circle cx="370" cy="70" r="24" fill="#A8B4E8" opacity=".4"/><circle cx="290" cy="170" r="34" fill="#A8B4E8" opacity=".3"/>',
  miami: `<circle cx="200" cy="470" r="170" fill="#FFE08A" opacity=".5"/>${repeat(5, (n) => `<path d="M0 ${430 + n * 44}h400v${6 + n * 5}H0z" fill="#FF5F74"/>`)}`,
  snow: stars(60, '#fff', 2, 6),
  spray: stars(70, '#fff', 1, 9),
  smoke:
    '<g fill="#fff" opacity=".05"><path d="M-20 180c120-90 200 70 440-60v120c-200 90-280-40-440 50z"/><path d="M-20 420c160-70 220 80 440-40v90c-180 90-300-20-440 40z"/></g>',
  noir: '<path d="M260 0h140v300L40 640H0V290z" fill="#fff" opacity=".035"/>',
  leaf: leaves('#254F1A'),
  mint: leaves('#254F1A'),
  iris: petals(380, 70, 1.6, 6, '#D2E823', 0.12) + petals(10, 600, 1.8, 6, '#D2E823', 0.1),
  hydrangea:
    petals(30, 90, 1, 4, '#fff', 0.12) + petals(370, 260, 1.3, 4, '#fff', 0.1) + petals(50, 560, 1.5, 4, '#fff', 0.1),
  poppy: petals(400, 60, 1.8, 5, '#B3200C', 0.3) + petals(0, 620, 2, 5, '#B3200C', 0.26),
  bloom:
    petals(380, 80, 1.5, 8, '#fff', 0.28) + petals(20, 330, 1, 8, '#fff', 0.2) + petals(360, 590, 1.7, 8, '#fff', 0.2),
  'mineral-blue': veins('#061492'),
  'mineral-green': veins('#254F1A'),
  'mineral-orange': veins('#780016'),
  'mineral-yellow': veins('#131415'),
  'cloud-blue': clouds,
  'cloud-green': clouds,
  'cloud-red': clouds,
  'pebble-blue': pebbles('#061492'),
  'pebble-pink': pebbles('#502274'),
  'pebble-yellow': pebbles('#131415'),
  'breeze-pink': breeze,
  'breeze-orange': breeze,
  'breeze-green': breeze,
};
