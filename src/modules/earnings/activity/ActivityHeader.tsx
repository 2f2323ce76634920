import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useGetCommerceCommissionsByAccountUuid } from '../shared/useGetCommerceCommissionsByAccountUuid';
import { FilterChips } from './FilterChips';

/** The activity's title, with filters unless there has never been a commission. */
export function ActivityHeader() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { commissions } = useGetCommerceCommissionsByAccountUuid();
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('Settings:walletScreen.activityTitle')}
      </Text>
      {commissions?.length !== 0 && <FilterChips />}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  header: { gap: Spacing.SMD },
  title: { ...ThemedFonts.H1, paddingHorizontal: Spacing.MD },
});
