/*
 * Shows placeholder rows, each a tile beside two lines, and changes their shapes with Reanimated's
 * CSS animations. `morph` gives the three shapes of a row the same timing, so they move together,
 * while each row starts 110 ms after the one above it. With reduced motion the shapes keep their
 * plain styles.
 */
import { View } from 'react-native';
import Animated, { useReducedMotion, type CSSAnimationKeyframes } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

const rows = [0, 1, 2, 3];
/**
 * A radius of 18 is half the tile's 36, so the tile goes from a circle to a smaller rounded square
 * and back.
 */
const tile: CSSAnimationKeyframes = {
  from: { borderRadius: 18, transform: [{ scale: 1 }] },
  to: { borderRadius: 6, transform: [{ scale: 0.8 }] },
};
/**
 * The two lines move against each other: this one shrinks from 100% to 56% while the other grows
 * from 40% to 86%, so they swap which is longer.
 */
const longLine: CSSAnimationKeyframes = { from: { width: '100%' }, to: { width: '56%' } };
const shortLine: CSSAnimationKeyframes = { from: { width: '40%' }, to: { width: '86%' } };

/** A skeleton list whose shapes morph back and forth. */
export function MorphingListView() {
  const styles = useThemedStyleSheet(themedStyles);
  const reduceMotion = useReducedMotion();
  // The `as const` marks are needed because the object is built away from the style it goes into;
  // without them the values would widen to `string` and no longer fit the style's type.
  const morph = (keyframes: CSSAnimationKeyframes, row: number) => ({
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
