import { useEffect, useState } from 'react';
import { createStore, useStore, type StoreApi } from 'zustand';
import type { DragRow } from './dragRules';

export type DropStore<Item> = StoreApi<{ dropped: { rows: readonly DragRow<Item>[]; previousOrder: string } | null }>;

export const orderOf = (rows: readonly DragRow<unknown>[]): string => rows.map((row) => row.key).join();

/**
 * After a drop, the rows in their new order until the parent passes another one. They are kept in a store, like the
 * drag itself, so that a drop updates both in a single render.
 */
export function useOptimisticRows<Item>(propRows: readonly DragRow<Item>[]) {
  const [dropStore] = useState((): DropStore<Item> => createStore(() => ({ dropped: null })));
  const dropped = useStore(dropStore, (state) => state.dropped);
  const isOutdated = dropped !== null && orderOf(propRows) !== dropped.previousOrder;
  useEffect(() => {
    if (isOutdated) dropStore.setState({ dropped: null });
  }, [isOutdated, dropStore]);
  return { rows: dropped && !isOutdated ? dropped.rows : propRows, isDropped: dropped !== null, dropStore };
}
