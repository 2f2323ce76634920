import { StyleSheet, View } from 'react-native';
import { currencySymbols } from '@/core/money';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, ListPicker } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import type { ShopProductFields } from '../../shared/ShopProduct';
import { showPrice } from './productFields';
import type { useProductForm } from './useProductForm';

type Props = {
  details: ShopProductFields;
  /** The retailer decides the price of a catalogue product. */
  isFixed: boolean;
  form: ReturnType<typeof useProductForm>;
};

/** The price with its currency. The sale price only shows, as the service takes none. */
export function PriceRow({ details: { salePrice, currency }, isFixed, form }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.price}>
        <FloatingInput
          label={t('Shop:product.price')}
          keyboardType="decimal-pad"
          isEditable={!isFixed}
          {...form.price}
        />
      </View>
      {salePrice && (
        <View style={styles.salePrice}>
          <FloatingInput
            label={t('Shop:product.salePrice')}
            value={showPrice(salePrice, currency)}
            isEditable={false}
          />
        </View>
      )}
      <View style={styles.currency}>
        <ListPicker
          title={t('Shop:product.currency')}
          options={currencyOptions}
          defaultValue={form.values.currency}
          disabled={isFixed}
          onChange={form.setCurrency}
          // As high as the text fields beside it.
          height={48}
        />
      </View>
    </View>
  );
}

const currencyOptions = Object.entries(currencySymbols).map(([value, symbol]) => ({
  value,
  label: `${value} (${symbol})`,
}));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.SM },
  // Room for "1299.50", for the longest label, and for "TWD (NT$)". Where that is too wide, the currency gets its own line.
  price: { flexGrow: 1, flexBasis: 88 },
  salePrice: { flexGrow: 1, flexBasis: 132 },
  currency: { flexGrow: 1, flexBasis: 134 },
});
