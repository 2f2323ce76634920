/*
 * Draws one product with a line above it, and opens the product's details when pressed. The
 * details are looked up by `accountProductId`, not by the `id` of the row.
 */
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { openProductDetails } from '../products/openProductDetails';
import { ProductDetails } from '../products/row/ProductDetails';
import type { ShopProduct } from '../shared/ShopProduct';

export function ProductRow({ product }: { product: ShopProduct }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <View style={styles.separator} />
      <ProductDetails
        product={product}
        productState="default"
        addSpacerPadding
        onPress={() => openProductDetails(product.accountProductId)}
      />
    </View>
  );
}

/**
 * The background is opaque, so that the rows beneath do not show through one that is moved over
 * them.
 */
const themedStyles = ThemedStyleSheet.create({
  // A lifted row has room around its picture.
  row: { paddingHorizontal: Spacing.SM, backgroundColor: ThemedColors.container },
  separator: { height: 1, backgroundColor: ThemedColors.border },
});
