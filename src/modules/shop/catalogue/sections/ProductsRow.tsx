import { useCallback } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import type { AddMode } from '../../shared/AddMode';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductListItem } from './ProductListItem';

type Props = { products: readonly ShopProduct[]; addMode?: AddMode };

/** Cards side by side, to scroll through. */
export function ProductsRow({ products, addMode }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: ShopProduct }) => <ProductListItem product={item} addMode={addMode} />,
    [addMode],
  );
  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      initialNumToRender={3}
      // Otherwise the first tap would only close the keyboard of the search field.
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.products}
    />
  );
}

const styles = StyleSheet.create({ products: { gap: Spacing.SM, paddingHorizontal: Spacing.MD } });
