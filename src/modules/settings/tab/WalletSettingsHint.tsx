import { Text } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { formatWalletPrice } from '@/modules/earnings/shared/formatWalletPrice';
import {
  CommissionTypeFilter,
  useGetCommerceCommissionsByAccountUuid,
} from '@/modules/earnings/shared/useGetCommerceCommissionsByAccountUuid';
import { useWalletBalance } from '@/modules/earnings/shared/useWalletBalance';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

const everyType = Object.values(CommissionTypeFilter);

/** All that the selected account has earned. */
export function WalletSettingsHint() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const wallet = useWalletBalance();
  const commissions = useGetCommerceCommissionsByAccountUuid({ types: everyType });
  const earned = commissions.data?.getCommerceCommissionsByAccountUuid?.summary?.displayValue ?? 0;

  const isLoading = wallet.isLoading || (commissions.loading && !commissions.data);
  if (isLoading || wallet.walletNotFound) return null;
  if (wallet.error || !commissions.data)
    return (
      <Text numberOfLines={1} style={[styles.hint, styles.failure]}>
        {t('Wallet:error.title')}
      </Text>
    );
  return (
    <Animated.Text entering={FadeIn} style={[styles.hint, earned > 0 && styles.earned]}>
      {formatWalletPrice(earned, wallet.balance.currency)}
    </Animated.Text>
  );
}

const themedStyles = ThemedStyleSheet.create({
  hint: { ...ThemedFonts.P1, marginRight: Spacing.MD },
  earned: { color: ThemedColors.textSuccess },
  failure: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, flexShrink: 1 },
});
