/*
 * Builds the lines under a product's title: the retailer and commission, then the price. Either
 * part can be absent, and the first is left out when neither a commission nor a retailer is known.
 */
import { Text } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShopProductFields } from '../../shared/ShopProduct';
import { commissionDisplay } from '../productMoney';
import { ProductPrice } from './ProductPrice';

type Props = { details: ShopProductFields; showPrice: boolean };

/** The retailer with its commission, and the price. */
export function ProductSubheader({ details, showPrice }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { vendor, price, salePrice, currency } = details;
  // Undefined when there is no commission to show. `Retailer` then has only the name.
  const commissionText = commissionDisplay(details);
  return (
    <>
      {(commissionText || vendor) && (
        <Text numberOfLines={2} style={styles.line}>
          <Retailer name={vendor} commissionText={commissionText} />
        </Text>
      )}
      {showPrice && <ProductPrice {...{ price, salePrice, currency }} priceStyle={styles.line} />}
    </>
  );
}

/**
 * Three cases: a name alone, a commission alone, or both in one translated sentence, such as
 * "12.5% commission at Mugs".
 */
function Retailer({ name, commissionText }: { name: string; commissionText: string | undefined }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A bare string is allowed here only because the caller wraps this component in a `Text`;
  // directly inside a `View`, React Native would raise an error.
  if (!commissionText) return name;
  if (!name) {
    return <Text style={styles.commission}>{t('Shop:add.product.commission', { commission: commissionText })}</Text>;
  }
  return (
    <RichText
      text="Shop:product.commissionAtRetailer"
      values={{ commissionText, retailer: name }}
      components={{ 0: <Text style={styles.commission} /> }}
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  line: { ...ThemedFonts.LinkBlockURL, color: ThemedColors.textSecondary },
  commission: ThemedFonts.Button2,
});
