import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';
import { Coin, Sparkle } from './parts';

/** Through its magnifying glass the bird sees only the place where a product could be. */
export const noProducts: Drawing = (palette) => (
  <G>
    <Circle cx={100} cy={74} r={70} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={100} cy={141} rx={94} ry={6} fill={palette.ground} />
    <G transform="translate(-6 31.5) scale(0.8)">
      <Bird {...palette} />
    </G>
    <Path d="m110 76 18-8" stroke={palette.accent} strokeWidth={8} {...line} />
    <Circle cx={156} cy={54} r={30} fill={palette.paper} stroke={palette.accent} strokeWidth={7} />
    <Rect
      x={143}
      y={41}
      width={26}
      height={26}
      rx={6}
      stroke={palette.accent}
      strokeWidth={2.5}
      strokeDasharray="4 4.6"
      fill="none"
    />
  </G>
);

/** A price tag with a percent sign, and the money that it brings. */
export const commissionBonus: Drawing = (palette) => (
  <G>
    <Coin x={56} y={22} size={36} />
    <Coin x={66} y={52} size={24} />
    <G transform="rotate(-14 34 62)">
      <Path
        d="M34 18 56 38v46a9 9 0 0 1-9 9H21a9 9 0 0 1-9-9V38Z"
        fill={palette.accent}
        stroke={palette.accent}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Circle cx={34} cy={36} r={4.5} fill={Colors.White} />
      <Path d="m44 56-20 26" stroke={Colors.White} strokeWidth={5} {...line} />
      <Circle cx={25} cy={60} r={5} stroke={Colors.White} strokeWidth={4} fill="none" />
      <Circle cx={43} cy={78} r={5} stroke={Colors.White} strokeWidth={4} fill="none" />
    </G>
    <Sparkle x={16} y={14} color={Colors.Pink} size={20} />
  </G>
);
