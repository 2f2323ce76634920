import { Text } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { ThemedFonts } from '../../../../theme/Fonts';
import { Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { LoadingCorvaView } from '../../illustrations/LoadingCorvaView';
import { LoadingOverlayStore } from './LoadingOverlayStore';

/** Mounted once, above the navigation. Takes every touch while it shows. */
export function LoadingOverlay() {
  const styles = useThemedStyleSheet(themedStyles);
  const { isVisible, loadingText } = LoadingOverlayStore();
  if (!isVisible) return null;
  return (
    <Animated.View
      testID="loading-overlay"
      entering={FadeIn}
      exiting={FadeOut}
      accessibilityViewIsModal
      accessibilityLiveRegion="polite"
      style={styles.overlay}
    >
      <LoadingCorvaView />
      <Text style={styles.text}>{loadingText}</Text>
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
  },
  text: { ...ThemedFonts.P1, color: ThemedColors.textPrimary, marginTop: Spacing.SM },
});
