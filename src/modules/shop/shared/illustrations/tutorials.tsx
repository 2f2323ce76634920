import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from './drawing';
import { Heart, Post } from './parts';
import { ProductTile } from './products';

/** The bird puts the last product into a collection. */
export const collectionTutorial: Drawing = (palette) => (
  <G>
    <Circle cx={180} cy={130} r={124} fill={palette.accent} fillOpacity={0.1} />
    <Ellipse cx={180} cy={248} rx={150} ry={8} fill={palette.ground} />
    <Rect
      x={178}
      y={34}
      width={152}
      height={196}
      rx={18}
      fill={palette.paper}
      stroke={palette.ground}
      strokeWidth={2}
    />
    <ProductTile {...palette} name="sneaker" x={222} y={78} size={56} />
    <ProductTile {...palette} name="plant" x={286} y={78} size={56} />
    <ProductTile {...palette} name="headphones" x={286} y={142} size={56} />
    <Rect
      x={194}
      y={114}
      width={56}
      height={56}
      rx={10}
      stroke={palette.accent}
      strokeWidth={2.5}
      strokeDasharray="6 6"
      fill="none"
    />
    <Rect x={192} y={194} width={76} height={8} rx={4} fill={palette.ink} />
    <Rect x={192} y={208} width={46} height={7} rx={3.5} fill={palette.ground} />
    <G transform="translate(14 92) scale(1.14)">
      <Bird {...palette} />
    </G>
    <ProductTile {...palette} name="handbag" x={209} y={157} size={58} turn={-10} />
  </G>
);

/** A post whose things are tagged with products. */
export const postTutorial: Drawing = (palette) => (
  <G>
    <Circle cx={180} cy={136} r={122} fill={Colors.White} fillOpacity={0.16} />
    <G transform="translate(116 30) scale(1.08)">
      <Post {...palette} />
    </G>
    <Path d="M182 103H92M218 146h50" stroke={palette.ink} strokeWidth={3} strokeDasharray="1 7" {...line} />
    <ProductTile {...palette} name="headphones" x={68} y={104} size={68} turn={-7} />
    <ProductTile {...palette} name="handbag" x={292} y={150} size={68} turn={6} />
    <Heart x={282} y={74} size={34} />
    <Heart x={82} y={192} size={22} color={Colors.White} />
  </G>
);
