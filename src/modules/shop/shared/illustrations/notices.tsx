import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './parts';
import { Product, type ProductName } from './products';
import { Storefront } from './Storefront';

type Place = { x: number; y: number };

const Parachute = ({
  x,
  y,
  name,
  color,
  ...palette
}: Parameters<Drawing>[0] & Place & { name: ProductName; color: string }) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M-26 0 0 34 26 0M-9 0 0 34 9 0" stroke={palette.ink} strokeWidth={1.5} {...line} />
    <Path d="M-28 2a28 26 0 0 1 56 0c-6-5-13-5-18.500 0-6-5-13-5-19 0C-15-3-22-3-28 2Z" fill={color} />
    <Product {...palette} name={name} x={0} y={48} size={36} />
  </G>
);

/** Products arrive by parachute. */
export const importingProducts: Drawing = (palette) => (
  <G>
    <Circle cx={104} cy={96} r={88} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={100} cy={186} rx={92} ry={7} fill={palette.ground} />
    <Parachute {...palette} name="sneaker" x={160} y={42} color={Colors.Rose} />
    <Parachute {...palette} name="mug" x={56} y={34} color={palette.leaf} />
    <G transform="translate(-6 62) scale(0.9)">
      <Bird {...palette} />
    </G>
    <Rect x={132} y={140} width={56} height={46} rx={5} fill={Colors.Orange} />
    <Path d="M132 145 122 156M188 145l10 11" stroke={Colors.Poppy} strokeWidth={7} {...line} />
  </G>
);

/** The shop opens, with confetti. */
export const shopReady: Drawing = (palette) => (
  <G>
    <Circle cx={150} cy={90} r={84} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={130} cy={170} rx={118} ry={7} fill={palette.ground} />
    <G transform="translate(84 6) scale(1.86)">
      <Storefront wall={Colors.LightPurple} />
    </G>
    <G transform="translate(-8 47) scale(0.9)">
      <Bird {...palette} />
    </G>
  </G>
);

export const amazonProducts: Drawing = (palette) => (
  <G>
    <Ellipse cx={100} cy={140} rx={92} ry={6} fill={palette.ground} />
    <Rect x={30} y={62} width={84} height={76} rx={6} fill={Colors.Orange} />
    <Rect x={62} y={62} width={20} height={30} fill={Colors.BgYellow} />
    <Rect x={46} y={22} width={52} height={40} rx={5} fill={palette.glow} />
    <Rect x={66} y={22} width={12} height={18} fill={Colors.White} />
    <Product {...palette} name="headphones" x={146} y={108} size={66} />
  </G>
);

export const emptyCollection: Drawing = (palette) => (
  <G>
    <Path d="M14 38h52v26a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6Z" fill={palette.accent} />
  </G>
);
