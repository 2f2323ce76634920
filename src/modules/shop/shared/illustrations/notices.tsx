/*
 * Draws larger scenes from the palette: products arriving, the shop opening, Amazon parcels and an
 * empty collection. SVG paints in order, so the pale circle, where there is one, and the ground
 * come first and what stands on them follows. Parts with coordinates of their own, such as the
 * bird and the storefront, are placed by a group around them. What belongs to a part goes into its
 * group: the bird's party hat moves and scales with the bird.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird, type Palette } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';
import { OpenBox, Sparkle } from './parts';
import { Product, type ProductName } from './products';
import { Storefront } from './Storefront';

/** A parachute whose lines meet 34 below its middle. */
export const Canopy = ({ color, ink }: { color: string; ink: string }) => (
  <G>
    <Path d="M-26 0 0 34 26 0M-9 0 0 34 9 0" stroke={ink} strokeWidth={1.5} {...line} />
    <Path d="M-28 2a28 26 0 0 1 56 0c-6-5-13-5-18.5 0-6-5-13-5-19 0C-15-3-22-3-28 2Z" fill={color} />
  </G>
);

/**
 * `size` is a scale factor here, unlike that of Product, and `x` and `y` place the middle of the
 * canopy. The palette is mixed in so that a drawing can spread its own.
 */
type ParachuteProps = Palette & { x: number; y: number; size: number; name: ProductName; color: string };

/**
 * The move applies before the scale, so `x` and `y` stay in the scene's units. At y 50 and size
 * 1.1, the lines meet at 50 + 34 × 1.1 = 87.4, and the product is placed at 50 + 48 × 1.1 = 102.8.
 * Once the other props are taken out, `palette` holds only the colours.
 */
const Parachute = ({ x, y, size, name, color, ...palette }: ParachuteProps) => (
  <G transform={`translate(${x} ${y}) scale(${size})`}>
    <Canopy color={color} ink={palette.ink} />
    <Product {...palette} name={name} x={0} y={48} size={36} />
  </G>
);

/** Products arrive by parachute. */
export const importingProducts: Drawing = (palette) => (
  <G>
    <Circle cx={100} cy={96} r={90} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={100} cy={187} rx={96} ry={6} fill={palette.ground} />
    <Parachute {...palette} name="shirt" x={40} y={38} size={0.8} color={palette.glow} />
    <Parachute {...palette} name="sneaker" x={156} y={50} size={1.1} color={Colors.Rose} />
    <OpenBox x={126} y={142} />
    <G transform="translate(-14 70) scale(0.85)">
      <Bird {...palette} />
    </G>
  </G>
);

/** The shop opens, with confetti. */
export const shopReady: Drawing = (palette) => (
  <G>
    <Circle cx={140} cy={92} r={88} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={134} cy={172} rx={124} ry={7} fill={palette.ground} />
    <G transform="translate(88 8) scale(1.86)">
      <Storefront wall={Colors.LightPurple} />
    </G>
    <G transform="translate(-6 62) scale(0.8)">
      <Bird {...palette} />
      <Path d="m94 27 16-25 12 28Z" fill={palette.leaf} />
      <Circle cx={110} cy={3} r={5} fill={palette.glow} />
    </G>
    <Rect x={30} y={34} width={9} height={9} rx={2} transform="rotate(20 34 38)" fill={palette.accent} />
    <Circle cx={62} cy={18} r={4.5} fill={palette.leaf} />
    <Sparkle x={86} y={44} color={palette.glow} />
    <Path d="M14 70c5-4 9 4 14 0M92 14c5-4 9 4 14 0" stroke={Colors.Rose} strokeWidth={3.5} {...line} />
  </G>
);

/**
 * Uses the same circle and ground as `noProducts`. The small box ends at y 70, where the large one
 * begins, so it stands on top. Each notched strip is centred on its box, at x 100 and 101, and has
 * to move along with it.
 */
export const amazonProducts: Drawing = (palette) => (
  <G>
    <Circle cx={100} cy={74} r={70} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={100} cy={141} rx={94} ry={6} fill={palette.ground} />
    <Product {...palette} name="plant" x={36} y={118} size={52} />
    <Rect x={58} y={70} width={84} height={70} rx={6} fill={Colors.Orange} />
    <Path d="M91 70h18v26l-4.5-4-4.5 4-4.5-4-4.5 4Z" fill={Colors.BgYellow} />
    <Path d="M70 128h18M70 119h12" stroke={Colors.White} strokeWidth={4} {...line} />
    <Rect x={72} y={30} width={58} height={40} rx={5} fill={palette.accent} />
    <Path d="M94 30h14v18l-3.5-3-3.5 3-3.5-3-3.5 3Z" fill={Colors.LightPurple} />
    <Product {...palette} name="headphones" x={170} y={114} size={58} />
  </G>
);

/** A feather in an open box is all that is left. */
export const emptyCollection: Drawing = (palette) => (
  <G>
    <Ellipse cx={40} cy={74} rx={36} ry={4} fill={palette.ground} />
    <G transform="translate(13 36) scale(0.9)">
      <OpenBox x={0} y={0} />
    </G>
    <Path d="M36 25C36 13 46 5 58 4c1 4 0 8-2 11l-5 1 3 2c-4 5-10 8-18 7Z" fill={palette.accent} />
    <Path d="M32 29 48 13" stroke={palette.accent} strokeWidth={2} {...line} />
  </G>
);
