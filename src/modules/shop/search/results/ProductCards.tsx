import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListFrame } from '@/modules/common';
import type { AddMode, ShopProduct } from '@/navigation/routes/shopParameters';
import { Spacing } from '@/theme/Sizes';
import { ProductListItem } from '../../catalogue/sections/ProductListItem';

type Props = { products: readonly ShopProduct[]; addMode?: AddMode };

/** Cards, two to a row. */
export function ProductCards({ products, addMode }: Props) {
  const { bottom } = useSafeAreaInsets();
  const renderItem = useCallback(
    ({ item }: { item: ShopProduct }) => (
      <View style={styles.cell}>
        <ProductListItem product={item} addMode={addMode} />
      </View>
    ),
    [addMode],
  );
  return (
    <ListFrame
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      numColumns={2}
      contentContainerStyle={[styles.cards, { paddingBottom: bottom }]}
    />
  );
}

const styles = StyleSheet.create({
  // With the cards centred in their cells, the sides are as wide as the gap between the cards.
  cards: { paddingHorizontal: Spacing.SM },
  cell: { alignItems: 'center', paddingBottom: Spacing.MD },
});
