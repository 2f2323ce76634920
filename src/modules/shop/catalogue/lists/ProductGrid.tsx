import { StyleSheet, View } from 'react-native';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { Spacing } from '@/theme/Sizes';
import { ProductListItem } from '../sections/ProductListItem';
import { ProductFrame, type ProductListProps } from './ProductFrame';
import { ProductGridLoader } from './ProductGridLoader';

/** Products to look at, two to a row. */
export const ProductGrid = (list: ProductListProps) => (
  <ProductFrame {...list} loader={<ProductGridLoader />} renderItem={renderCard} numColumns={2} style={styles.grid} />
);

const renderCard = ({ item }: { item: ShopProduct }) => (
  <View style={styles.cell}>
    <ProductListItem product={item} />
  </View>
);

const styles = StyleSheet.create({
  // With the cards centred in their cells, the sides are as wide as the gap between the cards.
  grid: { paddingTop: Spacing.MD, paddingHorizontal: Spacing.SM },
  cell: { alignItems: 'center', paddingBottom: Spacing.MD },
});
