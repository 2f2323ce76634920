/*
 * Renders a list of products as detail cards by giving `ProductListFrame` a row renderer, the side
 * padding and a placeholder for loading. The caller's list props pass straight through, while
 * `addMode` stays here and only serves to find out whether a card shows its product as added or
 * still to add.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { useIsAlreadyAdded } from '../../addFlow/useIsAlreadyAdded';
import { ProductDetailCard } from '../../products/row/ProductDetailCard';
import { ProductDetailsLoader } from '../../products/row/ProductDetailsLoader';
import type { AddMode } from '../../shared/AddMode';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductListFrame, type ProductListProps } from './ProductListFrame';

/** As many as fill a phone. */
const LOADING_ROWS = 6;

type Props = ProductListProps & { addMode: AddMode };

/** Products to pick from. Those that have been added before can only be looked at. */
export function ProductRows({ addMode, ...list }: Props) {
  // Products are matched by `catalogInstanceId`, so one that carries an account id of its own in
  // the new collection is still recognised.
  const isAlreadyAdded = useIsAlreadyAdded(addMode, 'catalogInstanceId');
  // Stays the same function until `isAlreadyAdded` changes, and a change of that is what makes the
  // rows show their new state.
  const renderItem = useCallback(
    ({ item }: { item: ShopProduct }) => (
      <ProductDetailCard productId={item.id} productState={isAlreadyAdded(item) ? 'added' : 'add'} addSpacerPadding />
    ),
    [isAlreadyAdded],
  );
  return (
    <ProductListFrame
      {...list}
      loader={
        <View style={[styles.list, styles.loader]}>
          {Array.from({ length: LOADING_ROWS }, (_, index) => (
            <ProductDetailsLoader key={index} />
          ))}
        </View>
      }
      renderItem={renderItem}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.MD },
  loader: { flex: 1, gap: Spacing.LG, paddingTop: Spacing.MD, overflow: 'hidden' },
});
