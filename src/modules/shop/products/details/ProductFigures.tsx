import { View } from 'react-native';
import { convertToDisplayCurrencyValue } from '@/core/money';
import { useTranslation } from '@/i18n/useTranslation';
import { formatValue } from '@/modules/analytics/shared/formatValue';
import type { ShopProduct, ShopProductFields } from '@/navigation/routes/shopParameters';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { commissionDisplay, convertPriceFromDollarsToCents, nonDecimalCurrencies } from '../productMoney';
import { ProductStats } from './ProductStats';

/** What a product pays, and how it is doing. */
export function ProductFigures({ product: { details, analytics } }: { product: ShopProduct }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <ProductStats label={t('Shop:productDetailsScreen.commission')} value={commissionDisplay(details)} />
      <ProductStats label={t('Shop:productDetailsScreen.earned')} value={earnings(details)} />
      <ProductStats label={t('Shop:productDetailsScreen.clicks')} value={count(analytics.clicks)} />
      <ProductStats label={t('Shop:productDetailsScreen.views')} value={count(analytics.views)} />
    </View>
  );
}

const count = (value: number): string => (value === 0 ? '' : formatValue(value, 'count'));

/** `formatValue` doesn't know all of the shop's whole-unit currencies, so it gets hundredths for each. */
function earnings({ commissionEarned, currency }: ShopProductFields): string {
  const amount = convertToDisplayCurrencyValue(commissionEarned ?? 0, currency, nonDecimalCurrencies);
  return formatValue(convertPriceFromDollarsToCents(amount), 'currency', true);
}

const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingBottom: Spacing.MD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.border,
  },
});
