/*
 * Draws a raised pill whose scale dips briefly when a touch begins. The outer view carries the
 * shadow, background and scale, and the pressable inside it carries the touch target and the
 * content, so all of it shrinks together. The scale is a shared value, so the animation runs
 * without rendering the component again.
 */
import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSequence,
  withSpring,
} from 'react-native-reanimated';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  onPress: () => void;
  icon: ReactNode;
  /**
   * Also the accessible name, unless `aria-label` is given.
   */
  label?: string;
  /** Needed without a `label`. */
  'aria-label'?: string;
  /**
   * Goes to the outer view, so it can position the pill. A `transform` in it has no effect,
   * because the animated one comes later.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A pill that floats over content and gives way under the finger. */
export function AnimatedButton({
  onPress,
  icon,
  label,
  'aria-label': ariaLabel = label,
  style,
  textStyle,
  testID,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const reducesMotion = useReducedMotion();
  const scale = useSharedValue(1);
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={[styles.button, style, animatedStyle]}>
      <Pressable
        role="button"
        aria-label={ariaLabel}
        testID={testID}
        onPressIn={() => {
          // The sequence returns to 1 by itself, even while the finger stays down, so no handler
          // for the release is needed. With reduced motion the scale stays at 1.
          if (!reducesMotion) scale.set(withSequence(withSpring(0.9), withSpring(1)));
        }}
        onPress={onPress}
        style={styles.content}
      >
        {icon}
        {label ? <Text style={[styles.label, textStyle]}>{label}</Text> : null}
      </Pressable>
    </Animated.View>
  );
}

/**
 * The minimum of 48 by 48 keeps the touch target large when there is only a small icon.
 */
const themedStyles = ThemedStyleSheet.create({
  button: {
    ...Shadows.Standard,
    borderRadius: BorderRadiuses.XL,
    backgroundColor: ThemedColors.container,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SM,
    minHeight: 48,
    minWidth: 48,
    paddingHorizontal: Spacing.MD,
    borderRadius: BorderRadiuses.XL,
  },
  label: ThemedFonts.P1,
});
