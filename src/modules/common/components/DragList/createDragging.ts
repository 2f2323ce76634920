import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import { withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  moveToGap,
  nearestGap,
  nextGap,
  rowsAfterDrop,
  rowsOf,
  type Direction,
  type DragRow,
  type Move,
  type Nesting,
} from './dragRules';
import type { DragStore } from './dragStore';
import { orderOf, type DropStore } from './useRowsAfterDrop';

export type DragOptions<Item> = {
  items: readonly Item[];
  nesting: Nesting<Item>;
  /** As the list shows them now. */
  rows: readonly DragRow<Item>[];
  list: RefObject<FlashListRef<DragRow<Item>> | null>;
  store: DragStore;
  dropStore: DropStore<Item>;
  onDragBegin?: () => void;
  onMove: (move: Move<Item>) => void;
};

/** Near an edge of the list, a lifted row scrolls it: faster the closer it comes. */
const edge = 80;
const fastestScroll = 24;

const settling = 160;
const patience = 1000;

export type Dragging = {
  lift: (height: number, listHeight: number) => void;
  follow: (height: number) => void;
  letGo: () => void;
  /** For whoever can't drag: one place up or down. */
  step: (key: string, direction: Direction) => void;
  stop: () => void;
};

/**
 * Lifts a row, follows the finger and lets go. Heights are measured from the top of the list's visible part;
 * `ghostTop` is where the lifted row is drawn, `grip` how far below its top the finger holds it.
 */
export function createDragging<Item>(
  current: () => DragOptions<Item>,
  ghostTop: SharedValue<number>,
  grip: SharedValue<number>,
): Dragging {
  let finger = 0;
  let visibleHeight = 0;
  let frame = 0;
  let isSettling = false;

  const isBusy = () => Boolean(current().store.getState().lifted ?? current().dropStore.getState().dropped);
  const layoutOf = (index: number) => current().list.current?.getLayout(index);
  /** The height in the visible part at which the rows' own measures begin. */
  const origin = () => {
    const list = current().list.current;
    return list ? list.getFirstItemOffset() - list.getAbsoluteLastScrollOffset() : 0;
  };
  const bottomOf = (index: number) => {
    const layout = layoutOf(index);
    return layout ? layout.y + layout.height : 0;
  };

  /** The top of a gap, as if the lifted row had left the list. */
  const topOf = (gap: number) => {
    const { lifted } = current().store.getState();
    const top = gap === 0 ? 0 : bottomOf(gap - 1);
    return lifted && gap > lifted.index ? top - lifted.height : top;
  };

  function lift(height: number, listHeight: number) {
    const { rows, store, onDragBegin } = current();
    if (isBusy()) return;
    const inRows = height - origin();
    const index = rows.findIndex((_, row) => inRows < bottomOf(row));
    const row = rows[index];
    const layout = layoutOf(index);
    if (!row || !layout || inRows < 0 || row.kind === 'collectionEnd') return;

    finger = height;
    visibleHeight = listHeight;
    ghostTop.value = layout.y + origin();
    grip.value = height - ghostTop.value;
    store.setState({ lifted: { key: row.key, index, height: layout.height }, gap: index });
    onDragBegin?.();
    frame = requestAnimationFrame(scrollAtEdges);
  }

  function follow(fingerHeight: number) {
    finger = fingerHeight;
    if (isSettling) return;
    const { rows, store } = current();
    const lifted = findLifted();
    if (!lifted) return;
    const gap = nearestGap(rows, lifted.index, finger - grip.value - origin(), topOf);
    if (gap !== store.getState().gap) store.setState({ gap });
  }

  /** The list can change under a lifted row: a collection folds, a page arrives, another device removes an item. */
  function findLifted() {
    const { rows, store } = current();
    const { lifted } = store.getState();
    if (!lifted) return null;
    const index = rows.findIndex((row) => row.key === lifted.key);
    const height = layoutOf(index)?.height ?? lifted.height;
    if (index === lifted.index && height === lifted.height) return lifted;
    const found = index < 0 ? null : { ...lifted, index, height };
    store.setState({ lifted: found });
    return found;
  }

  function scrollAtEdges() {
    if (!current().store.getState().lifted || isSettling) return;
    frame = requestAnimationFrame(scrollAtEdges);
    const beyond = Math.min(0, finger - edge) + Math.max(0, finger - visibleHeight + edge);
    if (beyond === 0) return;
    scrollBy(fastestScroll * Math.max(-1, Math.min(1, beyond / edge)));
    follow(finger);
  }

  function letGo() {
    if (isSettling) return;
    cancelAnimationFrame(frame);
    follow(finger);
    const { lifted, gap } = current().store.getState();
    if (!lifted) return;
    isSettling = true;
    ghostTop.value = withTiming(topOf(gap) + origin(), { duration: settling }, () => {
      'worklet';
      scheduleOnRN(land);
    });
  }

  function land() {
    isSettling = false;
    const lifted = findLifted();
    const { rows, store } = current();
    if (lifted) moveRow(rows, lifted.index, store.getState().gap);
  }

  function step(key: string, direction: Direction) {
    const { items, nesting } = current();
    if (isBusy()) return;
    const rows = rowsOf(items, nesting, key);
    const index = rows.findIndex((row) => row.key === key);
    const gap = nextGap(rows, index, direction);
    if (gap === null) return;
    moveRow(rows, index, gap);
    frame = requestAnimationFrame(() => keepInSight(key));
  }

  /** A row that is moved step by step takes the list along, as one in the hand does. */
  function keepInSight(key: string) {
    const list = current().list.current;
    const layout = layoutOf(current().rows.findIndex((row) => row.key === key));
    if (!list || !layout) return;
    const top = layout.y + origin();
    const beyond = Math.min(top - edge, Math.max(0, top + layout.height + edge - list.getWindowSize().height));
    if (beyond !== 0) scrollBy(beyond);
  }

  function scrollBy(distance: number) {
    const list = current().list.current;
    const offset = Math.max(0, (list?.getAbsoluteLastScrollOffset() ?? 0) + distance);
    list?.scrollToOffset({ offset, animated: false, skipFirstItemOffset: true });
  }

  function moveRow(rows: readonly DragRow<Item>[], index: number, gap: number) {
    const { items, nesting, store, dropStore, onMove } = current();
    const move = moveToGap(rows, index, gap);
    store.setState({ lifted: null });
    if (!move) return;
    const formerRows = rowsOf(items, nesting);
    const dropped = {
      rows: rowsAfterDrop(formerRows, move, rows[gap]?.key),
      formerOrder: orderOf(formerRows),
    };
    dropStore.setState({ dropped });
    // An owner that doesn't move the item gets its own order back.
    setTimeout(() => dropStore.getState().dropped === dropped && dropStore.setState({ dropped: null }), patience);
    onMove(move);
  }

  const stop = () => cancelAnimationFrame(frame);
  return { lift, follow, letGo, step, stop };
}
