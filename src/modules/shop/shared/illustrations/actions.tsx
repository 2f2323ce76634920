/*
 * Draws the pictures for adding a post, a collection and a product. Each is a function of the
 * palette that returns shapes without an Svg around them. Later shapes cover earlier ones, so the
 * plus badge comes last.
 */
import { G, Path, Rect } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { type Drawing } from './drawing';
import { Heart, PlusBadge } from './parts';
import { Product, ProductTile } from './products';

/**
 * Only the card with its play sign is tilted. The heart and the badge stay outside that group and
 * upright.
 */
export const addPost: Drawing = (palette) => (
  <G>
    <G transform="rotate(-6 46 48)">
      <Rect x={18} y={6} width={54} height={84} rx={10} fill={palette.accent} />
      <Path d="M18 66c12-8 24-7 34 0s14 4 20 1v13a10 10 0 0 1-10 10H28a10 10 0 0 1-10-10Z" fill={Colors.Pink} />
      <Path d="M37 31v22l18-11Z" fill={Colors.White} stroke={Colors.White} strokeWidth={6} strokeLinejoin="round" />
    </G>
    <Heart x={74} y={24} size={26} />
    <PlusBadge {...palette} x={77} y={78} />
  </G>
);

/**
 * The empty fourth place spans 51 to 91 both ways, so its middle is 71, where the badge sits.
 */
export const addCollection: Drawing = (palette) => (
  <G>
    <ProductTile {...palette} name="sneaker" x={27} y={27} size={40} />
    <ProductTile {...palette} name="plant" x={71} y={27} size={40} />
    <ProductTile {...palette} name="mug" x={27} y={71} size={40} />
    <Rect x={51} y={51} width={40} height={40} rx={8} fill={palette.accent} fillOpacity={0.2} />
    <PlusBadge {...palette} x={71} y={71} />
  </G>
);

/**
 * The bag is painted after the bottle and the plant to hide their lower parts, so that they seem
 * to stick out of it.
 */
export const addProduct: Drawing = (palette) => (
  <G>
    <Product {...palette} name="bottle" x={34} y={28} size={44} turn={-10} />
    <Product {...palette} name="plant" x={60} y={26} size={42} turn={10} />
    <Path d="M14 36h64l5 47a8 8 0 0 1-8 9H17a8 8 0 0 1-8-9Z" fill={palette.accent} />
    <Path d="M32 48c0 20 28 20 28 0" stroke={Colors.White} strokeWidth={5} strokeLinecap="round" fill="none" />
    <PlusBadge {...palette} x={77} y={78} />
  </G>
);
