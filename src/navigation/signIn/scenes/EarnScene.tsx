/*
 * Brings in a product card, then a tag from the right, then coins that drop into three piles of
 * growing height, and at last a check mark. The piles are flattened once, at module level, into a
 * list of coins whose index sets the moment of the drop and whose level sets the resting height.
 * `EarnScene` keeps no state; all timing comes from `progress` and the `start` of each `Piece`.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { Icon } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { Piece, type SceneProps } from './Piece';

/**
 * `height` is a number of coins. The piles give 1 + 2 + 4 = 7 coins, starting at 0.26, 0.335 and
 * so on up to 0.71, so the last one lands at 0.87. More coins would push the last entry towards 1,
 * where the progress ends. A coin rests at 276 - level * 15, so the tallest pile has its tops at
 * 276, 261, 246 and 231. `x` must differ between piles, because it is part of the React key.
 */
const piles = [
  { x: 26, height: 1 },
  { x: 96, height: 2 },
  { x: 222, height: 4 },
];

/** In drop order: each coin lands on the one before it. */
const coins = piles.flatMap(({ x, height }) => Array.from({ length: height }, (_, level) => ({ x, level })));

/** A product card with coins piling up. */
export const EarnScene = ({ progress }: SceneProps) => (
  <>
    <Piece progress={progress} x={78} y={14} start={0} from={{ y: 120, scale: 0.8, rotation: -8 }}>
      <View style={styles.card}>
        <Vase />
        <View style={styles.texts}>
          <View style={styles.name} />
          <View style={styles.vendor} />
        </View>
      </View>
    </Piece>
    <Piece progress={progress} x={206} y={30} start={0.16} from={{ x: 140, rotation: 60 }} floats>
      <View style={styles.tag}>
        <Icon name="shop" size={24} color={Colors.Black} />
      </View>
    </Piece>
    {coins.map(({ x, level }, index) => (
      <Piece
        key={`${x}-${level}`}
        progress={progress}
        x={x}
        y={276 - level * 15}
        start={0.26 + index * 0.075}
        from={{ y: -300, rotation: index % 2 ? 50 : -50 }}
      >
        <Coin />
      </Piece>
    ))}
    <Piece progress={progress} x={40} y={120} start={0.82} from={{ scale: 0 }} floats>
      <View style={[styles.tag, { backgroundColor: Colors.Canopy }]}>
        <Icon name="check" size={26} strokeWidth={3} color={Colors.Black} />
      </View>
    </Piece>
  </>
);

/**
 * The darker side is drawn first and the top face over it, which leaves a rim 8 units high visible
 * below the face.
 */
const Coin = () => (
  <Svg width={68} height={34} viewBox="0 0 68 34">
    <Path d="M2 13v8c0 6.6 14.3 12 32 12s32-5.4 32-12v-8Z" fill="#C99700" />
    <Ellipse cx={34} cy={13} rx={32} ry={12} fill={Colors.Yellow} />
    <Ellipse cx={34} cy={13} rx={22} ry={7.5} fill="none" stroke="#C99700" strokeWidth={2.5} />
  </Svg>
);

/**
 * Paint order matters: the stems meet at y = 74, just below the rim of the vase at y = 70, so the
 * vase must come after them to hide the joint. The flowers likewise cover the stems' upper ends.
 */
const Vase = () => (
  <Svg width={164} height={150} viewBox="0 0 164 150">
    <Rect width={164} height={150} rx={18} fill={Colors.Lavender} />
    <Circle cx={82} cy={70} r={48} fill={Colors.Pink} fillOpacity={0.5} />
    <Path
      d="M82 74C78 48 66 38 56 30M82 74c2-26 12-34 22-44M82 74V26"
      stroke={Colors.Forest}
      strokeWidth={4}
      fill="none"
    />
    <Circle cx={54} cy={28} r={10} fill={Colors.Poppy} />
    <Circle cx={82} cy={20} r={11} fill={Colors.Rose} />
    <Circle cx={108} cy={28} r={10} fill={Colors.Yellow} />
    <Path
      d="M64 70h36l-5 12c10 8 14 18 12 30-2 12-10 20-14 22H71c-4-2-12-10-14-22-2-12 2-22 12-30Z"
      fill={Colors.DarkBlue}
    />
    <Path d="M57.5 104h49M58 113h48" stroke={Colors.LightBlue} strokeWidth={4} />
  </Svg>
);

/**
 * `overflow: 'hidden'` clips the picture to the card's rounded corners, since the picture fills
 * the full card width of 164.
 */
const styles = StyleSheet.create({
  card: { width: 164, height: 222, overflow: 'hidden', borderRadius: 22, backgroundColor: Colors.White },
  texts: { gap: 8, padding: 16 },
  name: { width: 104, height: 10, borderRadius: 5, backgroundColor: Colors.Smoke },
  vendor: { width: 62, height: 8, borderRadius: 4, backgroundColor: Colors.BgLightGrey },
  tag: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: Colors.Chartreuse,
  },
});
