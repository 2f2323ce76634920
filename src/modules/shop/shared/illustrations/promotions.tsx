import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { Heart, line, Post, type Drawing } from './parts';
import { Product } from './products';
import { Storefront } from './Storefront';

/** The bird fills a shopping bag. */
export const addProducts: Drawing = (palette) => (
  <G>
    <Circle cx={104} cy={96} r={88} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={100} cy={186} rx={92} ry={7} fill={palette.ground} />
    <Path d="M112 44c16-16 34-16 46 0" stroke={palette.accent} strokeWidth={3} strokeDasharray="1 8" {...line} />
    <Product {...palette} name="plant" x={138} y={98} size={50} turn={-8} />
    <Product {...palette} name="bottle" x={168} y={98} size={50} turn={10} />
    <Path d="M116 112h72l5 64a9 9 0 0 1-9 9h-64a9 9 0 0 1-9-9Z" fill={Colors.LightBlue} />
    <Path d="M136 124c0 22 32 22 32 0" stroke={Colors.White} strokeWidth={6} {...line} />
    <G transform="translate(-14 49)">
      <Bird {...palette} />
    </G>
    <Product {...palette} name="sneaker" x={146} y={56} size={44} turn={-14} />
  </G>
);

/** Links that earn. */
export const upgradeLinks: Drawing = (palette) => (
  <G>
    <Ellipse cx={100} cy={186} rx={84} ry={6} fill={palette.ink} fillOpacity={0.12} />
    <Rect x={22} y={134} width={92} height={44} rx={22} stroke={palette.accent} strokeWidth={14} fill="none" />
    <Rect x={86} y={134} width={92} height={44} rx={22} stroke={Colors.LightBlue} strokeWidth={14} fill="none" />
    <G transform="translate(16 8) scale(0.87)">
      <Bird {...palette} />
    </G>
  </G>
);

/** Balloons lift a shop, on whose roof the bird sits. */
export const claimShop: Drawing = (palette) => (
  <G>
    <Path d="M40 62 66 116M74 50l-2 66M106 66 78 116" stroke={palette.ink} strokeWidth={1.5} />
    <Ellipse cx={38} cy={42} rx={19} ry={23} fill={palette.glow} />
    <Ellipse cx={106} cy={46} rx={19} ry={23} fill={palette.leaf} />
    <Ellipse cx={74} cy={28} rx={21} ry={26} fill={palette.accent} />
    <G transform="translate(10 96)">
      <Storefront wall={Colors.LightPurple} />
    </G>
  </G>
);

/** A paper plane leaves the shop. */
export const shareShop: Drawing = () => (
  <G>
    <G transform="translate(-6 14) scale(0.86)">
      <Storefront awning={Colors.White} />
    </G>
    <Path d="M60 40c4-10 10-14 16-17" stroke={Colors.Black} strokeWidth={2} {...line} />
    <Path d="M98 4 66 14l12 6 4 14Z" fill={Colors.Yellow} />
  </G>
);

export const shoppablePost: Drawing = (palette) => (
  <G>
    <G transform="translate(24 10) rotate(5 60 96) scale(0.94)">
      <Post {...palette} />
    </G>
    <Heart x={134} y={30} size={34} />
  </G>
);
