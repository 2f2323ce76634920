/*
 * Draws a block that fades in and out until the real content replaces it. It is hidden from screen
 * readers, as it has nothing to tell them. Later styles win: `containerStyles` can override the
 * themed look, and `width` and `height` override both, unless they are left out or 0.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { width?: DimensionValue; height?: DimensionValue; containerStyles?: StyleProp<ViewStyle> };

/**
 * Every second run goes backwards, so a full cycle takes 1.2 seconds and the opacity doesn't jump
 * between runs.
 */
const pulse = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.5 } },
  animationDuration: 600,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

/** A pulsing placeholder for content that is loading. */
export function SkeletonLoader({ width, height, containerStyles }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // With reduced motion the animation is left out, and the block stays still.
  const reduceMotion = useReducedMotion();
  return (
    <Animated.View
      testID="skeleton-loader"
      aria-hidden
      style={[
        styles.block,
        !reduceMotion && pulse,
        containerStyles,
        Boolean(width) && { width },
        Boolean(height) && { height },
      ]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  block: { backgroundColor: ThemedColors.skeletonLoader, borderRadius: BorderRadiuses.MD },
});
