import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

const rows = [0, 1, 2, 3];
const tile = { from: { borderRadius: 18, scale: 1 }, to: { borderRadius: 6, scale: 0.8 } };
const longLine = { from: { width: '100%' }, to: { width: '56%' } } as const;
const shortLine = { from: { width: '40%' }, to: { width: '86%' } } as const;

/** A skeleton list whose shapes morph back and forth. */
export function MorphingListView() {
  const styles = useThemedStyleSheet(themedStyles);
  const reduceMotion = useReducedMotion();
  const morph = <Keyframes extends object>(keyframes: Keyframes, row: number) => ({
    animationName: reduceMotion ? ('none' as const) : keyframes,
    animationDelay: row * 110,
    animationDuration: 560,
    animationDirection: 'alternate' as const,
    animationIterationCount: 'infinite' as const,
    animationTimingFunction: 'ease-in-out' as const,
  });
  return (
    <View style={styles.list}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          <Animated.View style={[styles.tile, morph(tile, row)]} />
          <View style={styles.lines}>
            <Animated.View style={[styles.line, morph(longLine, row)]} />
            <Animated.View style={[styles.line, morph(shortLine, row)]} />
          </View>
        </View>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  list: { width: 200, gap: Spacing.MD },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD },
  tile: { width: 36, height: 36, borderRadius: BorderRadiuses.SM, backgroundColor: ThemedColors.gear1 },
  lines: { flex: 1, gap: Spacing.SM },
  line: { width: '70%', height: 8, borderRadius: BorderRadiuses.XS, backgroundColor: ThemedColors.gear4 },
});
