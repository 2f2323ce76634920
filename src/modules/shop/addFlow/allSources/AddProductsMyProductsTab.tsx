/*
 * Passes the search query on to the product list and supplies the row it draws, a card marked as
 * added or as ready to add.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { MyProductsContainer } from '../../myProducts/MyProductsContainer';
import { ProductDetailCard } from '../../products/row/ProductDetailCard';
import type { AddMode } from '../../shared/AddMode';
import type { ShopProduct } from '../../shared/ShopProduct';
import { useIsAlreadyAdded } from '../useIsAlreadyAdded';

type Props = { addMode: AddMode; query: string };

/** The creator's own products, to pick from. */
export function AddProductsMyProductsTab({ addMode, query }: Props) {
  // The account product id is the key of comparison here, while results found by URL are compared
  // by their catalogue id.
  const isAlreadyAdded = useIsAlreadyAdded(addMode, 'accountProductId');
  // Keeps its identity until the check changes, which is when the rows' states can differ.
  const renderProduct = useCallback(
    (product: ShopProduct) => (
      <ProductDetailCard
        productId={product.id}
        productState={isAlreadyAdded(product) ? 'added' : 'add'}
        allowOnPress={false}
        addSpacerPadding
      />
    ),
    [isAlreadyAdded],
  );
  return <MyProductsContainer query={query} renderItem={renderProduct} containerStyle={styles.list} />;
}

const styles = StyleSheet.create({ list: { paddingHorizontal: Spacing.MD } });
