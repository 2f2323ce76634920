/*
 * Draws an SVG illustration in a box of 280 by 240 units, with its colours taken from the palette.
 * Later shapes cover earlier ones, so their order is the depth: the ground, the phone, the cards,
 * then the bird and the bell.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird, usePalette } from '@/modules/common';

/** Illustration: the bird on a phone with notifications. */
export function NotificationsPicture() {
  const palette = usePalette();
  const { ink, paper, accent, glow, leaf, ground } = palette;
  // `y` is a card's top edge and also its React key, so no two may be equal. A card is 36 high:
  // the first ends at 162, which leaves a gap of 8 before the second at 170. Its dot is centred at
  // 126 + 18 = 144.
  const cards = [
    { y: 126, dotColor: accent },
    { y: 170, dotColor: leaf },
  ];
  // The size comes from the parent, which therefore needs a height of its own. The drawing is
  // hidden from screen readers.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 280 240" aria-hidden>
      <Ellipse cx={140} cy={228} rx={104} ry={7} fill={ground} />
      <Rect x={76} y={96} width={128} height={132} rx={20} fill={ink} />
      <Rect x={83} y={103} width={114} height={118} rx={14} fill={paper} />
      <Rect x={122} y={109} width={36} height={7} rx={3.5} fill={ink} />
      {cards.map(({ y, dotColor }) => (
        <G key={y}>
          <Rect x={46} y={y} width={188} height={36} rx={12} fill={paper} stroke={ground} strokeWidth={2} />
          <Circle cx={66} cy={y + 18} r={9} fill={dotColor} />
          <Rect x={84} y={y + 10} width={92} height={6} rx={3} fill={ink} />
          <Rect x={84} y={y + 21} width={124} height={6} rx={3} fill={ground} />
        </G>
      ))}
      <G transform="translate(84 -6) scale(0.75)">
        <Bird {...palette} />
      </G>
      <Path d="M210 62c0-13 7-21 17-21s17 8 17 21c0 11 4 14 7 18h-48c3-4 7-7 7-18Z" fill={glow} />
      <Path d="M221 84a6.5 6.5 0 0 0 12 0Z" fill={glow} />
      <Path d="M227 41v-5" stroke={glow} strokeWidth={5} strokeLinecap="round" />
      <Path
        d="M198 52c-4 6-4 14 0 20M256 52c4 6 4 14 0 20"
        stroke={accent}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
}
