/*
 * Shows the total earnings as a hint at the end of the wallet row. It draws nothing until the
 * result is known, then either an error text or the amount, which fades in.
 */
import { Text } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { useTotalEarnings } from '@/modules/earnings/shared/useTotalEarnings';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** All that the selected account has earned. */
export function WalletSettingsHint() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isKnown, hasFailed, total, text } = useTotalEarnings();

  // Comes before the failure check, so a failure shows only once `isKnown` is true.
  if (!isKnown) return null;
  if (hasFailed)
    return (
      <Text numberOfLines={1} style={[styles.hint, styles.failure]}>
        {t('Wallet:error.title')}
      </Text>
    );
  // The number only picks the colour, and `text` is what is shown: a total of 0 keeps the plain
  // colour, 12 gets the one for success.
  return (
    <Animated.Text
      entering={FadeIn}
      numberOfLines={1}
      maxFontSizeMultiplier={maxFixedFontScale}
      style={[styles.hint, total > 0 && styles.earned]}
    >
      {text}
    </Animated.Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  hint: { ...ThemedFonts.P1, marginRight: Spacing.MD },
  earned: { color: ThemedColors.textSuccess },
  failure: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, flexShrink: 1 },
});
