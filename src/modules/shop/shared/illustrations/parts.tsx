/*
 * Small SVG pieces that the larger drawings share, from a badge or a coin up to a whole post and a
 * shop's page. A piece either places itself by `x` and `y`, or is drawn from 0,0 for its caller to
 * move. Those with a `size` are drawn around 0,0 and scaled from there. `Post` draws a `Product`,
 * so the products must not import from here, or the imports would form a circle.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Bird, type Palette } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line } from './drawing';
import { Product } from './products';

/**
 * The centre of a badge, heart, sparkle or coin, but the top left corner from which a box is
 * measured.
 */
type Place = { x: number; y: number };

/**
 * The paper disc shows as a ring 3 wide around the leaf one, 16 against 13. There is no `size`:
 * the plus is computed from the centre, so at 50,50 its bar runs from 44 to 56.
 */
export const PlusBadge = ({ x, y, leaf, paper }: Place & Palette) => (
  <G>
    <Circle cx={x} cy={y} r={16} fill={paper} />
    <Circle cx={x} cy={y} r={13} fill={leaf} />
    <Path d={`M${x - 6} ${y}h12M${x} ${y - 6}v12`} stroke={Colors.Black} strokeWidth={3.5} {...line} />
  </G>
);

/**
 * The path is about 20 wide around 0,0, so a size of 34 scales it by 1.7. The scale applies before
 * the translation, which keeps the centre at `x`, `y` whatever the size.
 */
export const Heart = ({ x, y, size = 20, color = Colors.Rose }: Place & { size?: number; color?: string }) => (
  <Path
    d="M0 9C-7 4-10 0-9-4c1-5 7-6 9-1 2-5 8-4 9 1C10 0 7 4 0 9Z"
    transform={`translate(${x} ${y}) scale(${size / 20})`}
    fill={color}
  />
);

/** A four-pointed sparkle. */
export const Sparkle = ({ x, y, size = 16, color }: Place & { size?: number; color: string }) => (
  <Path
    d="M0-8c1 5 3 7 8 8-5 1-7 3-8 8-1-5-3-7-8-8 5-1 7-3 8-8Z"
    transform={`translate(${x} ${y}) scale(${size / 16})`}
    fill={color}
  />
);

/**
 * The outer circle is 22 across, so a size of 28 gives it a radius of 14.
 */
export const Coin = ({ x, y, size = 22 }: Place & { size?: number }) => (
  <G transform={`translate(${x} ${y}) scale(${size / 22})`}>
    <Circle r={11} fill={Colors.Yellow} />
    <Circle r={7.5} stroke={Colors.LightOrange} strokeWidth={2} fill="none" />
    <Path d="M0-3.5v7" stroke={Colors.LightOrange} strokeWidth={2.5} {...line} />
  </G>
);

/** An empty box, 60 wide and 44 high, whose flaps stand out by 12. */
export const OpenBox = ({ x, y }: Place) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M3 0h54v10H3Z" fill={Colors.Currant} />
    <Path d="M3 7h54v33a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4Z" fill={Colors.Orange} />
    <Path d="M3.5 0v8l-8.5 9-7-5ZM56.5 0v8l8.5 9 7-5Z" fill={Colors.Poppy} />
    <Path d="M37 34h11M37 27h11" stroke={Colors.White} strokeWidth={3} {...line} />
  </G>
);

/** A portrait post, 120 × 192: the bird shows off its headphones and its handbag. */
export const Post = (palette: Palette) => (
  <G>
    <Rect width={120} height={192} rx={16} fill={Colors.White} />
    <Rect x={6} y={6} width={108} height={180} rx={11} fill={Colors.LightPurple} />
    <Circle cx={70} cy={76} r={42} fill={Colors.White} fillOpacity={0.6} />
    <Path d="M6 142c24-14 48-12 66-2s30 6 42 2v33a11 11 0 0 1-11 11H17a11 11 0 0 1-11-11Z" fill={Colors.Pink} />
    <G transform="translate(-4 46) scale(0.74)">
      <Bird {...palette} />
      <Path d="M93 46c-2-14 2-26 13-31" stroke={Colors.LightBlue} strokeWidth={6} {...line} />
      <Rect x={84} y={36} width={17} height={24} rx={8} fill={Colors.LightBlue} />
      <Product {...palette} name="handbag" x={142} y={72} size={42} />
    </G>
  </G>
);

/**
 * Stripes 0 to 7, each 26 wide, cover 208: the first starts at -4 and the last ends at 7 * 26 - 4
 * + 26 = 204, which is 4 beyond either edge of the page. The count, the stripe's width and the
 * page's width must change together.
 */
const awning = Array.from({ length: 8 }, (_, stripe) => stripe);

/** A shop's page, 200 × 320 and without products, under an awning that stands out by 4. */
export const ShopPage = () => (
  <G>
    <Rect width={200} height={320} rx={18} fill={Colors.White} />
    {awning.map((stripe) => (
      <Path
        key={stripe}
        d={`M${stripe * 26 - 4}-10h26v40a13 13 0 0 1-26 0Z`}
        fill={stripe % 2 ? Colors.Purple : Colors.LightPurple}
      />
    ))}
  </G>
);
