/*
 * Formats a product's price and, during a sale, puts the sale price before it. The amounts arrive
 * as strings in dollars and are turned into cents for `formatStoredPrice`.
 */
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { convertPriceFromDollarsToCents, formatStoredPrice } from '../productMoney';

type Props = {
  /** In the form of `ShopProductFields`, as the sale price. */
  price: string;
  salePrice: string | null;
  currency: string;
  /** For the two prices of a sale. */
  priceStyle?: StyleProp<TextStyle>;
};

/** The price, or the sale price before the struck-through price. */
export function ProductPrice({ price, salePrice, currency, priceStyle }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Tests for empty strings. A price of `'0'` is a non-empty string and is still shown.
  if (!price || !currency) return null;
  // For example, `'19.99'` becomes the number 19.99, then 1999 cents, and is shown as $19.99.
  const format = (amount: string) => formatStoredPrice(convertPriceFromDollarsToCents(Number(amount)), currency);
  // `priceStyle` reaches the regular price only when there is a sale; a single price keeps the
  // button font.
  return (
    <View style={styles.line}>
      {salePrice && <Text style={[styles.price, priceStyle]}>{format(salePrice)}</Text>}
      <Text style={[styles.price, salePrice && [priceStyle, styles.struckThrough]]}>{format(price)}</Text>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.XS },
  price: ThemedFonts.Button,
  struckThrough: { color: ThemedColors.textDisabled, textDecorationLine: 'line-through' },
});
