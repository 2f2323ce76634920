/*
 * Shows the storefront as one draggable list with a header above it. `useStoreItems` supplies the
 * items, the posts and the loading state; `ShopRow` draws each item, and a drop is passed to
 * `move` by way of `afterDrop`. Whether Amazon products are hidden is read once here and handed to
 * both the rows and the header.
 */
import { useCallback, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DragList, EntranceContext, useEntrance } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { isAmazonProduct, useAreAmazonProductsHidden } from '../amazon/useAreAmazonProductsHidden';
import { afterDrop } from '../storefront/afterDrop';
import { useMoveInStorefront } from '../storefront/useMoveInStorefront';
import { useStoreItems } from '../storefront/useStoreItems';
import { useShowAddedProducts } from '../useShowAddedProducts';
import type { StorefrontItem } from './itemKinds';
import { ShopItemsHeader } from './ShopItemsHeader';
import { ShopRow } from './ShopRow';

/** The storefront's collections and products, in an order that the creator changes by dragging. */
export function ShopItems() {
  // Both fall back to an empty list while there is no data, so the header and `items.some` below
  // need no check of their own.
  const { items = [], posts = [], load } = useStoreItems();
  const isAmazonHidden = useAreAmazonProductsHidden();
  const move = useMoveInStorefront();
  // The context tells the rows that the entrance is running, until the list reports through
  // `onLoad` that it has loaded.
  const entrance = useEntrance();
  // Shared with `useShowAddedProducts`, which needs a handle on the same list that is rendered
  // below.
  const list = useRef<ComponentRef<typeof DragList<StorefrontItem>>>(null);
  useShowAddedProducts(list);
  // Keeps its identity until the Amazon setting changes. `ShopRow` is memoized, so a row whose
  // item is unchanged isn't drawn again.
  const renderItem = useCallback(
    ({ item }: { item: StorefrontItem }) => <ShopRow item={item} isAmazonHidden={isAmazonHidden} />,
    [isAmazonHidden],
  );
  return (
    <View style={styles.fill}>
      <EntranceContext value={entrance.isRunning}>
        <DragList<StorefrontItem>
          ref={list}
          isLoading={load.isLoading}
          hasFailed={load.hasFailed}
          onRetry={load.onRetry}
          onRefresh={load.refresh}
          onLoad={entrance.end}
          items={items}
          keyOf={keyOfItem}
          shapeOf={shapeOfItem}
          renderItem={renderItem}
          onMove={({ id, to }) => afterDrop(() => void move(id, to.index))}
          sideSpacing={Spacing.MD}
          ListHeaderComponent={
            <ShopItemsHeader posts={posts} hasHiddenProducts={isAmazonHidden && items.some(isAmazonProduct)} />
          }
          contentContainerStyle={styles.content}
        />
      </EntranceContext>
    </View>
  );
}

/**
 * These two stand outside the component so that the list gets the same functions on every render.
 * The shape follows `__typename`, because `ShopRow` draws a different card for each type.
 */
const keyOfItem = ({ id }: StorefrontItem) => id;
const shapeOfItem = (item: StorefrontItem) => item.__typename;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The button to add items floats over the end of the list.
  content: { paddingBottom: Spacing.XXL + Spacing.L },
});
