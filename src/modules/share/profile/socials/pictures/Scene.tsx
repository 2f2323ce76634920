import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';

export const STAGE = { width: 352, height: 198 };
const RINGS = [70, 125, 180];

/** A 16:9 picture on a tinted background. Its children are laid out on a stage of fixed size, which is scaled to fit. */
export function Scene({ tint, children }: PropsWithChildren<{ tint: string }>) {
  const [scale, setScale] = useState(1);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setScale(nativeEvent.layout.width / STAGE.width)}
      style={styles.frame}
    >
      <View style={[STAGE, { transform: [{ scale }] }]}>
        <Svg {...STAGE} fill={tint} fillOpacity={0.11} style={StyleSheet.absoluteFill}>
          <Rect {...STAGE} />
          {RINGS.map((radius) => (
            <Circle key={radius} cx={STAGE.width / 2} cy={STAGE.height / 2} r={radius} />
          ))}
        </Svg>
        {children}
      </View>
    </View>
  );
}

type PlacedProps = PropsWithChildren<{ x: number; y: number; size: number; degrees?: number }>;

/** Puts a square of this size on the stage, with its centre at `x` and `y`. */
export const Placed = ({ x, y, size, degrees = 0, children }: PlacedProps) => (
  <View style={[styles.placed, { left: x - size / 2, top: y - size / 2, transform: [{ rotate: `${degrees}deg` }] }]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: STAGE.width / STAGE.height,
    marginHorizontal: Spacing.MD,
    marginBottom: Spacing.SM,
    overflow: 'hidden',
    borderRadius: BorderRadiuses.MD,
  },
  placed: { position: 'absolute' },
});
