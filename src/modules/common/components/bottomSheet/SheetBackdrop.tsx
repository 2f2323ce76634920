/*
 * Lays two full-size layers over the screen: a dimming view whose opacity follows `animatedIndex`,
 * and above it an unpainted button that takes the touches and passes a press to `onPress`.
 */
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { noFocusRing } from '@/platform/focusRing';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';

/**
 * Without `onPress` the button still covers the screen, but is hidden from screen readers because
 * pressing it does nothing.
 */
type Props = { animatedIndex: SharedValue<number>; onPress?: () => void };

/** Dims the screen as the sheet rises, and blocks touches on it. */
export function SheetBackdrop({ animatedIndex, onPress }: Props) {
  const { t } = useTranslation();
  // Index -1 gives opacity 0, -0.5 gives 0.5, and 0 gives 1. The clamp keeps it at 1 at higher
  // snap points.
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], 'clamp') }));
  return (
    <>
      <Animated.View style={[styles.dimming, fade]} />
      <Pressable
        role="button"
        aria-label={t('Global:close')}
        aria-hidden={!onPress}
        tabIndex={-1}
        onPress={onPress}
        style={styles.touchArea}
      />
    </>
  );
}

const styles = StyleSheet.create({
  dimming: { ...StyleSheet.absoluteFill, backgroundColor: Colors.BlackTransparent50 },
  touchArea: { ...StyleSheet.absoluteFill, ...noFocusRing },
});
