/*
 * Provides the sign-up and login buttons of the welcome screen. Both are transparent buttons that
 * are disabled while their action runs. The sign-up button sits in a pill whose colour follows the
 * carousel's scroll position.
 */
import { StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Button } from '@/modules/common';
import { ColorTokens } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { welcomeSlidesData } from './welcomeSlidesData';

type ButtonProps = { title: string; isLoading: boolean; onPress: () => void };

const colors = welcomeSlidesData.map(({ buttonColor }) => buttonColor);

/**
 * `scrollX` and `width` are taken out here, so that the rest can be spread onto `Button`.
 */
export function SignUpButton({
  scrollX,
  width,
  ...button
}: ButtonProps & { scrollX: SharedValue<number>; width: number }) {
  // Uses the same offsets as `Backdrop`, so that the pill and the background change colour in
  // step.
  const offsets = colors.map((_, index) => index * width);
  const color = useAnimatedStyle(() => ({ backgroundColor: interpolateColor(scrollX.value, offsets, colors) }));
  return (
    <Animated.View style={[styles.pill, color, button.isLoading && styles.busyPill]}>
      <Button
        fullWidth
        type="transparent"
        testID="sign-up-button"
        titleStyles={styles.darkTitle}
        disabled={button.isLoading}
        {...button}
      />
    </Animated.View>
  );
}

export const LoginButton = (button: ButtonProps) => (
  <Button
    fullWidth
    type="transparent"
    testID="login-button"
    titleStyles={styles.lightTitle}
    disabled={button.isLoading}
    {...button}
  />
);

/**
 * `overflow: 'hidden'` clips the button to the pill's rounded corners.
 */
const styles = StyleSheet.create({
  pill: { overflow: 'hidden', borderRadius: BorderRadiuses.XXL, marginBottom: Spacing.MD },
  busyPill: { opacity: 0.2, backgroundColor: ColorTokens.container.light },
  darkTitle: { color: ColorTokens.textPrimary.light },
  lightTitle: { color: ColorTokens.textOnBackground.light },
});
