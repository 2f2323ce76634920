import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';
import { Sparkle } from './parts';
import { ProductTile } from './products';
import { Storefront } from './Storefront';

/** The bird opens its own shop, with the products ready to move in. */
export const fullOnboarding: Drawing = (palette) => (
  <G>
    <Circle cx={160} cy={200} r={150} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={160} cy={350} rx={146} ry={9} fill={palette.ground} />
    <G transform="translate(60 130) scale(2.4)">
      <Storefront wall={Colors.LightPurple} />
    </G>
    <G transform="translate(-8 236) scale(0.84)">
      <Bird {...palette} />
    </G>
    <ProductTile {...palette} name="sneaker" x={70} y={80} size={64} turn={-8} />
    <ProductTile {...palette} name="plant" x={160} y={56} size={64} />
    <ProductTile {...palette} name="headphones" x={250} y={84} size={64} turn={8} />
  </G>
);

export const mediumOnboarding: Drawing = fullOnboarding;

/** A light bulb: an idea for a name. */
export const collectionIdea: Drawing = (palette) => (
  <G>
    <Path d="M12 32c0-5-7-7-7-17a13 13 0 0 1 26 0c0 10-7 12-7 17Z" fill={palette.glow} />
    <Path d="M13 38h10M15 44h6" stroke={palette.ink} strokeWidth={3} {...line} />
    <Sparkle x={18} y={16} color={Colors.White} />
  </G>
);
