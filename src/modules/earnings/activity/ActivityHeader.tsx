/*
 * Shows the heading of the wallet's activity, with the filter chips below it if useCanFilter
 * allows them. The chips read and change the filters themselves, so nothing is passed down to
 * them.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { FilterChips } from './FilterChips';
import { useCanFilter } from './useCanFilter';

/** The activity's title and its filters. */
export function ActivityHeader() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const canFilter = useCanFilter();
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {t('Settings:walletScreen.activityTitle')}
      </Text>
      {canFilter && <FilterChips />}
    </View>
  );
}

/**
 * The header has no side padding, so the row of chips can scroll up to the edges; the title brings
 * its own.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { gap: Spacing.XS },
  title: { ...ThemedFonts.H1, paddingHorizontal: Spacing.MD },
});
