import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';
import { Coin, Heart, ShopPage, Sparkle } from './parts';
import { ProductTile } from './products';
import { Storefront } from './Storefront';

/** Products fly to the shop that the bird opens. */
export const fullOnboarding: Drawing = (palette) => (
  <G>
    <Circle cx={160} cy={206} r={154} fill={Colors.White} fillOpacity={0.16} />
    <Ellipse cx={160} cy={376} rx={150} ry={9} fill={Colors.DarkBlue} fillOpacity={0.4} />
    <G transform="translate(54 132) scale(2.76)">
      <Storefront wall={Colors.LightPurple} />
    </G>
    <G transform="translate(-15 251) scale(0.9)">
      <Bird {...palette} />
    </G>
    <ProductTile {...palette} name="sneaker" x={58} y={116} size={66} turn={-14} />
    <ProductTile {...palette} name="headphones" x={134} y={58} size={62} turn={-5} />
    <ProductTile {...palette} name="plant" x={216} y={66} size={66} turn={7} />
    <ProductTile {...palette} name="handbag" x={282} y={134} size={58} turn={15} />
    <Coin x={92} y={176} size={26} />
    <Coin x={178} y={122} size={30} />
    <Sparkle x={84} y={48} color={palette.glow} size={22} />
    <Sparkle x={270} y={64} color={Colors.White} size={18} />
    <Sparkle x={34} y={208} color={Colors.White} size={16} />
  </G>
);

/** The bird sells from its own page. */
export const mediumOnboarding: Drawing = (palette) => (
  <G>
    <Circle cx={160} cy={206} r={154} fill={Colors.White} fillOpacity={0.16} />
    <Ellipse cx={160} cy={376} rx={150} ry={9} fill={Colors.DarkBlue} fillOpacity={0.4} />
    <G transform="translate(88 44) rotate(4 100 160)">
      <ShopPage />
      <ProductTile {...palette} name="sneaker" x={57} y={102} size={76} />
      <ProductTile {...palette} name="plant" x={143} y={102} size={76} />
      <ProductTile {...palette} name="headphones" x={57} y={188} size={76} />
      <ProductTile {...palette} name="handbag" x={143} y={188} size={76} />
      <Path d="M96 254h84M96 274h50" stroke={Colors.Grey} strokeWidth={9} {...line} />
    </G>
    <G transform="translate(-10 251) scale(0.9)">
      <Bird {...palette} />
    </G>
    <Heart x={286} y={66} size={46} />
    <Coin x={42} y={150} size={38} />
    <Coin x={64} y={206} size={26} />
    <Coin x={296} y={300} size={34} />
    <Sparkle x={48} y={88} color={Colors.White} size={24} />
    <Sparkle x={298} y={172} color={palette.glow} size={22} />
  </G>
);

/** A light bulb: the idea for a name. */
export const collectionIdea: Drawing = (palette) => (
  <G>
    <Path d="M12 33c0-6-8-8-8-18a14 14 0 0 1 28 0c0 10-8 12-8 18Z" fill={palette.glow} />
    <Path d="M13 38.5h10M15 44.5h6" stroke={palette.ink} strokeWidth={3.5} {...line} />
    <Sparkle x={18} y={16} color={Colors.White} size={17} />
  </G>
);
