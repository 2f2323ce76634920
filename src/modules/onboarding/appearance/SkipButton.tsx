/*
 * Draws a pill-shaped skip button at the right edge of its row. The press goes to the caller
 * unchanged, and feedback such as haptics is the caller's part.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { PressableHighlight } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function SkipButton({ onSkipPressed }: { onSkipPressed: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <PressableHighlight testID="skip-button" onPress={onSkipPressed} style={styles.button}>
          <Text style={styles.text}>{t('onboardingAppearanceSelection:skip')}</Text>
        </PressableHighlight>
      </View>
    </View>
  );
}

/**
 * The rounded pill and the pressable are separate views, because the pill has to clip what the
 * pressable draws. A minimum height of 44 keeps the target easy to hit, and lets the button grow
 * with larger text.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', padding: Spacing.SM, paddingRight: Spacing.MD },
  // Clips the press feedback.
  pill: { overflow: 'hidden', borderRadius: BorderRadiuses.XXL, backgroundColor: ThemedColors.container },
  button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: Spacing.MD },
  text: ThemedFonts.Button2,
});
