/*
 * Draws the things for sale by name, either bare or on a coloured tile. A name picks a function
 * from `drawings`, which paints in a square of 40 × 40 with its corner at 0,0; `Product` then
 * centres, scales, turns and places that square. `ProductTile` puts a `Product` on a backdrop and
 * applies its own placement around both, so the two turn and grow as one.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import type { Palette } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';

/**
 * Like the other products, it takes from the palette just the colours it needs and fixes the rest,
 * so part of it follows the caller's palette.
 */
const sneaker: Drawing = ({ accent, glow }) => (
  <G>
    <Path d="M4 29V14c0-2 2-3 4-2 3 2 7 1 9-3l3-1c3 6 8 10 14 11 3 1 4 4 4 10Z" fill={accent} />
    <Path d="m19 17 4-3M23 20l4-3" stroke={Colors.White} strokeWidth={2.2} {...line} />
    <Path d="M3 28h35v2a4 4 0 0 1-4 4H6a3 3 0 0 1-3-3Z" fill={glow} />
  </G>
);

const shirt: Drawing = ({ leaf }) => (
  <G>
    <Path d="m13 5-10 7 4 8 5-2v18h16V18l5 2 4-8-10-7c-2 4-12 4-14 0Z" fill={leaf} />
    <Path d="M20 27c-3-2-5-4-4-6s3-1 4 0c1-1 3-2 4 0s-1 4-4 6Z" fill={Colors.White} />
  </G>
);

/**
 * The handle comes first because the body, which starts at 15, has to cover its ends at 18.
 */
const handbag: Drawing = ({ glow }) => (
  <G>
    <Path d="M13 18v-5a7 7 0 0 1 14 0v5" stroke={Colors.Poppy} strokeWidth={3} {...line} />
    <Path d="M8 15h24l4 17a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4Z" fill={Colors.Rose} />
    <Path d="M7.5 17h25l1 5c-8 4-19 4-27 0Z" fill={Colors.Poppy} />
    <Circle cx={20} cy={25} r={2.6} fill={glow} />
  </G>
);

const bottle: Drawing = ({ accent }) => (
  <G>
    <Path d="M20 9V5h-7" stroke={accent} strokeWidth={3} {...line} />
    <Rect x={16} y={8} width={8} height={6} rx={1.5} fill={accent} />
    <Rect x={11} y={13} width={18} height={24} rx={5} fill={Colors.Pink} />
    <Rect x={11} y={20} width={18} height={9} fill={Colors.LightPurple} />
    <Path d="M16 24.5h8" stroke={accent} strokeWidth={2} {...line} />
  </G>
);

/**
 * The band's ends at 25 lie under the ear cups, which start at 21 and must be painted later.
 */
const headphones: Drawing = ({ accent }) => (
  <G>
    <Path d="M7 25v-5a13 13 0 0 1 26 0v5" stroke={accent} strokeWidth={3.5} {...line} />
    <Rect x={4} y={21} width={9} height={14} rx={4} fill={Colors.LightBlue} />
    <Rect x={27} y={21} width={9} height={14} rx={4} fill={Colors.LightBlue} />
  </G>
);

/**
 * The stems end at 25, behind the pot and its rim, so the leaves have to be painted first.
 */
const plant: Drawing = ({ leaf }) => (
  <G>
    <Path d="M20 25C10 24 7 17 8 9c8 1 12 7 12 16ZM20 25c0-11 4-18 12-21 3 10-2 19-12 21Z" fill={leaf} />
    <Path d="M10 23h20l-2 12a3 3 0 0 1-3 2H15a3 3 0 0 1-3-2Z" fill={Colors.Orange} />
    <Rect x={8} y={21} width={24} height={5} rx={2} fill={Colors.Poppy} />
  </G>
);

const mug: Drawing = ({ glow }) => (
  <G>
    <Path d="M27 18h3a5 5 0 0 1 0 11h-3" stroke={glow} strokeWidth={3.5} {...line} />
    <Path d="M7 14h21v15a6 6 0 0 1-6 6h-9a6 6 0 0 1-6-6Z" fill={glow} />
    <Path d="M13 9c-2-2 2-3 0-5M21 9c-2-2 2-3 0-5" stroke={Colors.Poppy} strokeWidth={2.2} {...line} />
  </G>
);

/**
 * The keys are the product names. A new drawing added here also needs a backdrop below, or the
 * types fail.
 */
const drawings = { sneaker, shirt, handbag, bottle, headphones, plant, mug };
export type ProductName = keyof typeof drawings;

/**
 * `x` and `y` are the centre, and `turn` is in degrees, clockwise when positive. The palette's
 * colours arrive as separate props beside these.
 */
type Props = Palette & { name: ProductName; x: number; y: number; size?: number; turn?: number };

/** A thing that a creator might sell, in a square whose centre is at `x`, `y`. */
export function Product({ name, x, y, size = 40, turn = 0, ...palette }: Props) {
  // The transforms apply from right to left: the square's centre moves to 0,0, then it is scaled,
  // turned and placed. Without the first shift it would turn and grow around its corner. At size
  // 48 the scale is 1.2. The drawing is called as a plain function, not rendered as a component.
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${size / 40}) translate(-20 -20)`}>
      {drawings[name](palette)}
    </G>
  );
}

/**
 * `satisfies` demands a colour for each product name, so a drawing without a backdrop doesn't
 * compile.
 */
const backdrops = {
  sneaker: Colors.BgYellow,
  shirt: Colors.LightPurple,
  handbag: Colors.LightGreen,
  bottle: Colors.BgYellow,
  headphones: Colors.Lavender,
  plant: Colors.LightPurple,
  mug: Colors.LightGreen,
} satisfies Record<ProductName, string>;

/** The picture of a product, as the shop shows it. */
export function ProductTile({ name, x, y, size = 56, turn = 0, ...palette }: Props) {
  // The tile is 56 wide around 0,0 and the product keeps its default 40, which leaves a margin of
  // 8 on each side. Passing `size` or `turn` on to the product would apply them twice.
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${size / 56})`}>
      <Rect x={-28} y={-28} width={56} height={56} rx={10} fill={backdrops[name]} />
      <Product {...palette} name={name} x={0} y={0} />
    </G>
  );
}
