/*
 * A centred, themed line of text that the history screens show in place of an empty list; it takes
 * no props, so the same wording serves searches and products alike.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function NoSearchHistory() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return <Text style={styles.text}>{t('Shop:shopSearchScreen.noSearchHistory')}</Text>;
}

const themedStyles = ThemedStyleSheet.create({
  text: { ...ThemedFonts.P1, marginTop: Spacing.XXL, color: ThemedColors.textSecondary, textAlign: 'center' },
});
