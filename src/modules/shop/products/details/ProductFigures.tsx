/*
 * Lines up four figures of equal width: commission and earnings come formatted from the product's
 * details, clicks and views are formatted here from its analytics. A missing figure is passed on
 * as an empty value, and ProductStats draws the dash for it.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { formatValue } from '@/modules/analytics/shared/formatValue';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShopProduct } from '../../shared/ShopProduct';
import { commissionDisplay, earningsDisplay } from '../productMoney';
import { ProductStats } from './ProductStats';

/** What a product pays, and how it is doing. */
export function ProductFigures({ product: { details, analytics } }: { product: ShopProduct }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <ProductStats label={t('Shop:productDetailsScreen.commission')} value={commissionDisplay(details)} />
      <ProductStats label={t('Shop:productDetailsScreen.earned')} value={earningsDisplay(details)} />
      <ProductStats label={t('Shop:productDetailsScreen.clicks')} value={count(analytics.clicks)} />
      <ProductStats label={t('Shop:productDetailsScreen.views')} value={count(analytics.views)} />
    </View>
  );
}

/** Abbreviated, because a quarter of the screen has no room for millions. */
const count = (value: number): string => (value === 0 ? '' : formatValue(value, 'count', true));

const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingBottom: Spacing.MD,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.border,
  },
});
