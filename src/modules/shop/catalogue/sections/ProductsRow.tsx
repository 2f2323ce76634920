import { useCallback } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import type { AddMode } from '../../shared/AddMode';
import type { ShopProduct } from '../../shared/ShopProduct';
import { useProductCardSize } from '../useProductCardSize';
import { ProductListItem } from './ProductListItem';

type Props = { products: readonly ShopProduct[]; addMode?: AddMode };

/** Cards side by side, to scroll through. */
export function ProductsRow({ products, addMode }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: ShopProduct }) => <ProductListItem product={item} addMode={addMode} />,
    [addMode],
  );
  const { width } = useProductCardSize();
  // Otherwise each card would be measured, and the row rendered again for it.
  const getItemLayout = useCallback(
    (_: unknown, index: number) => ({ index, length: width, offset: Spacing.MD + index * (width + Spacing.SM) }),
    [width],
  );
  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      getItemLayout={getItemLayout}
      initialNumToRender={3}
      // Otherwise the first tap would only close the keyboard of the search field.
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.products}
    />
  );
}

const styles = StyleSheet.create({ products: { gap: Spacing.SM, paddingHorizontal: Spacing.MD } });
