import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';
import { Sparkle } from './parts';
import { Product } from './products';

/** The bird has looked everywhere. */
export const noProducts: Drawing = (palette) => (
  <G>
    <Circle cx={100} cy={74} r={70} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={100} cy={141} rx={94} ry={6} fill={palette.ground} />
    <G transform="translate(0 30) scale(0.8)">
      <Bird {...palette} />
    </G>
    <Path d="m164 112 14 16" stroke={palette.accent} strokeWidth={8} {...line} />
    <Circle cx={150} cy={98} r={20} fill={palette.accent} fillOpacity={0.2} stroke={palette.accent} strokeWidth={6} />
  </G>
);

/** A product's price tag shines. */
export const commissionBonus: Drawing = (palette) => (
  <G>
    <Rect x={14} y={30} width={68} height={54} rx={8} fill={Colors.Pink} />
    <Product {...palette} name="handbag" x={48} y={40} size={52} />
    <Sparkle x={78} y={18} color={palette.glow} size={22} />
  </G>
);
