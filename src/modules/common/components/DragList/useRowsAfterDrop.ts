import { useEffect, useState } from 'react';
import { createStore, useStore, type StoreApi } from 'zustand';
import type { DragRow } from './dragRules';

/** What the list shows after a drop until its owner has caught up. */
export type DropStore<Item> = StoreApi<{ dropped: { rows: readonly DragRow<Item>[]; formerOrder: string } | null }>;

export const orderOf = (rows: readonly DragRow<unknown>[]): string => rows.map((row) => row.key).join();

/**
 * The rows in the order that the user left them in, until the owner's own say something new. They stand in a store,
 * like the drag itself, so that a drop changes both in one drawing.
 */
export function useRowsAfterDrop<Item>(ownRows: readonly DragRow<Item>[]) {
  const [dropStore] = useState((): DropStore<Item> => createStore(() => ({ dropped: null })));
  const dropped = useStore(dropStore, (state) => state.dropped);
  const isOutdated = dropped !== null && orderOf(ownRows) !== dropped.formerOrder;
  useEffect(() => {
    if (isOutdated) dropStore.setState({ dropped: null });
  }, [isOutdated, dropStore]);
  return { rows: dropped && !isOutdated ? dropped.rows : ownRows, isDropped: dropped !== null, dropStore };
}
