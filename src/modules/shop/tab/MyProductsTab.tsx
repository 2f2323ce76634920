import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { MyProductsContainer } from '../myProducts/MyProductsContainer';
import { SwipeableMyProductsListItem } from '../myProducts/SwipeableMyProductsListItem';
import { useProducts } from '../products/useProducts';
import type { ShopProduct } from '../shared/ShopProduct';
import { ShopAddButton } from './ShopAddButton';

/** All products that the creator has added, on the storefront or not. */
export function MyProductsTab() {
  const { products = [] } = useProducts();
  return (
    <View style={styles.fill}>
      <MyProductsContainer renderItem={renderProduct} containerStyle={styles.content} />
      {products.length > 0 && <ShopAddButton showProductMenu />}
    </View>
  );
}

const renderProduct = (product: ShopProduct) => <SwipeableMyProductsListItem product={product} />;

const styles = StyleSheet.create({
  fill: { flex: 1, paddingTop: Spacing.SM },
  // The button floats over the end of the list.
  content: { paddingBottom: Spacing.XXL + Spacing.L },
});
