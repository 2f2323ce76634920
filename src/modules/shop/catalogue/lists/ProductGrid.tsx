import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import type { AddMode } from '../../shared/AddMode';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductListItem } from '../sections/ProductListItem';
import { ProductGridLoader } from './ProductGridLoader';
import { ProductListFrame, type ProductListProps } from './ProductListFrame';

type Props = ProductListProps & { addMode?: AddMode };

/** Cards, two to a row. */
export const ProductGrid = memo(function ProductGrid({ addMode, ...list }: Props) {
  const renderCard = useCallback(
    ({ item }: { item: ShopProduct }) => (
      <View style={styles.cell}>
        <ProductListItem product={item} addMode={addMode} />
      </View>
    ),
    [addMode],
  );
  return (
    <ProductListFrame
      {...list}
      loader={<ProductGridLoader />}
      renderItem={renderCard}
      numColumns={2}
      style={styles.grid}
    />
  );
});

const styles = StyleSheet.create({
  // With the cards centred in their cells, the sides are as wide as the gap between the cards.
  grid: { paddingTop: Spacing.MD, paddingHorizontal: Spacing.SM },
  cell: { alignItems: 'center', paddingBottom: Spacing.MD },
});
