/*
 * Shows a product's picture with its title, vendor and price, either side by side or stacked. The
 * details screen uses the row, the share sheet the stack. An empty title or vendor is left out
 * entirely, so it leaves no blank line and no extra gap.
 */
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ProductPicture } from '../../shared/ProductPicture';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductPrice } from '../row/ProductPrice';

type Props = {
  product: ShopProduct;
  /** The picture is above the texts instead of beside them. */
  isStacked?: boolean;
};

export function ProductSummary({ product: { details }, isStacked = false }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { title, vendor, price, salePrice, currency } = details;
  return (
    <View style={isStacked ? styles.stack : styles.row}>
      <ProductPicture uri={details.image} size={160} />
      <View style={isStacked ? styles.stackedTexts : styles.texts}>
        {title !== '' && (
          <Text role="heading" numberOfLines={4} style={[styles.title, isStacked && styles.centred]}>
            {title}
          </Text>
        )}
        {vendor !== '' && <Text style={styles.vendor}>{vendor}</Text>}
        <ProductPrice {...{ price, salePrice, currency }} />
      </View>
    </View>
  );
}

/**
 * Beside the picture the texts take the rest of the width, which lets long titles wrap. The stack
 * has no flex there, because in a column it would act on the height.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  stack: { alignItems: 'center', gap: Spacing.MD },
  texts: { flex: 1, gap: Spacing.SM },
  stackedTexts: { alignItems: 'center', gap: Spacing.SM },
  title: ThemedFonts.LinkBlockTitle2,
  centred: { textAlign: 'center' },
  vendor: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
