import { useRef } from 'react';
import { Text, type HostInstance } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTakeFocus } from '../../../../platform/takeFocus';
import { unringed } from '../../../../platform/unringed';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { ThemedFonts } from '../../../../theme/Fonts';
import { Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { LoadingCorvaView } from '../../illustrations/LoadingCorvaView';
import { LoadingOverlayStore } from './LoadingOverlayStore';

/** Mounted once, above the navigation. Takes every touch and key while it shows. */
export function LoadingOverlay() {
  const { isVisible, loadingText } = LoadingOverlayStore();
  return isVisible && <Overlay text={loadingText} />;
}

function Overlay({ text }: { text: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  const view = useRef<HostInstance>(null);
  useTakeFocus(view);
  return (
    <Animated.View
      ref={view}
      tabIndex={-1}
      testID="loading-overlay"
      entering={FadeIn}
      exiting={FadeOut}
      accessibilityViewIsModal
      accessibilityLiveRegion="polite"
      style={styles.overlay}
    >
      <LoadingCorvaView />
      <Text style={styles.text}>{text}</Text>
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
    ...unringed,
  },
  text: { ...ThemedFonts.P1, color: ThemedColors.textPrimary, marginTop: Spacing.SM },
});
