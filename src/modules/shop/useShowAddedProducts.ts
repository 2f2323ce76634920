import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, type RefObject } from 'react';
import { useShopBottomSheetStore } from './stores/ShopBottomSheetStore';

/**
 * For a list that starts with the newest products. When the shop's sheet confirms some, the list behind it scrolls up to
 * them: by itself it would keep its place.
 */
export function useShowAddedProducts<Item>(ref: RefObject<FlashListRef<Item> | null>): void {
  const isConfirming = useShopBottomSheetStore(({ currentScreen }) => currentScreen?.type === 'productAdded');
  useEffect(() => {
    const list = ref.current;
    if (!isConfirming || !list || list.getAbsoluteLastScrollOffset() <= list.getFirstItemOffset()) return;
    // `scrollToOffset` would leave the rows blank: right after a change of its data, FlashList ignores scroll events.
    void list.scrollToIndex({ index: 0 });
  }, [isConfirming, ref]);
}
