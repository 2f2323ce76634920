import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type RefObject } from 'react';

/** The `ref` for a `ListFrame` below a search field: whenever `search` changes, the list starts at its top again. */
export function useTopOfResults<Item>(search: unknown): RefObject<FlashListRef<Item> | null> {
  const list = useRef<FlashListRef<Item>>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0 }), [search]);
  return list;
}
