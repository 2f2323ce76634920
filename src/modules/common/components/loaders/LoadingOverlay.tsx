/*
 * Draws the full-screen loader that `LoadingOverlayStore` switches on and off. The outer component
 * reads the store and mounts the inner one only while the overlay is visible, so the focus trap
 * and the key handler last exactly as long as it does. `OverlayLayer` puts the result above native
 * modals.
 */
import { useRef } from 'react';
import { Text, View, type HostInstance } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDismissKey } from '@/platform/dismissKey';
import { useFocusTrap } from '@/platform/focus';
import { noFocusRing } from '@/platform/focusRing';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LoadingCorvaView } from '../../illustrations/LoadingCorvaView';
import { OverlayLayer } from '../layers/OverlayLayer';
import { useLoadingOverlayStore } from './LoadingOverlayStore';

/** Mounted once, above the navigation. Blocks all touches and keys while it shows. */
export function LoadingOverlay() {
  const { isVisible, loadingText } = useLoadingOverlayStore();
  if (!isVisible) return null;
  return (
    <OverlayLayer>
      <Overlay text={loadingText} />
    </OverlayLayer>
  );
}

/**
 * Separate from `LoadingOverlay` because hooks there would run even while nothing shows.
 */
function Overlay({ text }: { text: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  // The trap gets the overlay's own view, as there is no control inside to focus. Its `tabIndex`
  // of -1 lets code focus it without making it a tab stop.
  const view = useRef<HostInstance>(null);
  useFocusTrap(view);
  // Back must not reach the screen below, whose work is being saved.
  useDismissKey(() => {});
  // The bottom inset is padding, so it moves the centred logo up by half its size: an inset of 34
  // raises it by 17.
  return (
    <Animated.View
      ref={view}
      tabIndex={-1}
      testID="loading-overlay"
      entering={FadeIn}
      exiting={FadeOut}
      accessibilityLiveRegion="polite"
      style={[styles.overlay, { paddingBottom: bottom }]}
    >
      <View style={styles.column}>
        <LoadingCorvaView />
        <Text style={styles.text}>{text}</Text>
      </View>
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemedColors.overlay,
    ...noFocusRing,
  },
  column: { alignItems: 'center' },
  // Positioned absolutely, so the spinner lines up with that of a loading screen underneath.
  text: {
    ...ThemedFonts.P1,
    position: 'absolute',
    top: '100%',
    width: 280,
    marginTop: Spacing.SM,
    color: ThemedColors.textPrimary,
    textAlign: 'center',
  },
});
