import type { RefObject } from 'react';
import { withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { noteTouch } from '@/platform/touches';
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
import type { RowsViewport } from './RowsViewport';
import { orderOf, type DropStore } from './useOptimisticRows';

export type DragOptions<Item> = {
  items: readonly Item[];
  nesting: Nesting<Item>;
  /** As currently rendered. */
  rows: readonly DragRow<Item>[];
  viewport: RefObject<RowsViewport | null>;
  store: DragStore;
  dropStore: DropStore<Item>;
  onDragBegin: () => void;
  onMove: (move: Move<Item>) => void;
};

/** Every `y` is a finger position in the coordinates of `RowsViewport`. */
export type DragController = {
  /** Whether a row is at `y`, and no earlier drag is still under way. */
  canLift: (y: number) => boolean;
  scrollOffset: () => number;
  lift: (y: number) => void;
  moveTo: (y: number) => void;
  release: () => void;
  /** Moves a row by one place, for keyboards and screen readers. */
  step: (key: string, direction: Direction) => void;
  dispose: () => void;
};

/** Within this distance of the viewport's edge a drag scrolls: faster the closer it gets. */
const maxEdgeSize = 80;
const maxScrollPerFrame = 24;

const settleDuration = 160;
const rollbackDelay = 1000;

/**
 * The JS side of a drag. `ghostTop` is where the lifted row is rendered, and `grabOffset` how far below its top the
 * finger holds it. Both are only written here: on phones a shared value reads stale right after a write from JS.
 */
export function createDragController<Item>(
  getOptions: () => DragOptions<Item>,
  ghostTop: SharedValue<number>,
  grabOffset: SharedValue<number>,
): DragController {
  const finger = { y: 0, restingY: 0, grabOffset: 0 };
  /** Where the rows were when the gap was last chosen. */
  let knownRowsTop = 0;
  let animationFrame = 0;
  let isSettling = false;

  const viewport = () => getOptions().viewport.current;
  const isBusy = () => Boolean(getOptions().store.getState().lifted ?? getOptions().dropStore.getState().dropped);
  const layoutOf = (index: number) => viewport()?.layoutOf(index);
  const rowsTop = () => viewport()?.rowsTop() ?? 0;

  function bottomOf(index: number) {
    const layout = layoutOf(index);
    return layout ? layout.y + layout.height : 0;
  }

  /** The top of a gap, as if the lifted row had left the list. */
  function topOf(gap: number) {
    const { lifted } = getOptions().store.getState();
    const top = gap === 0 ? 0 : bottomOf(gap - 1);
    return lifted && gap > lifted.index ? top - lifted.height : top;
  }

  /** The viewport without its auto-scroll edges, which are smaller in a low viewport such as a sheet's. */
  function restingRange() {
    const { top, bottom } = viewport()?.visibleRange() ?? { top: -Infinity, bottom: Infinity };
    const edgeSize = Math.min(maxEdgeSize, (bottom - top) / 5);
    return { top: top + edgeSize, bottom: bottom - edgeSize, edgeSize };
  }

  function findLiftableRow(y: number) {
    if (isBusy()) return null;
    viewport()?.measure();
    const { rows } = getOptions();
    const yInRows = y - rowsTop();
    const index = rows.findIndex((_, candidate) => yInRows < bottomOf(candidate));
    const row = rows[index];
    const layout = row && layoutOf(index);
    if (!row || !layout || yInRows < 0 || row.kind === 'collectionEnd') return null;
    return { key: row.key, index, layout };
  }

  function lift(y: number) {
    const found = findLiftableRow(y);
    if (!found) return;
    const { key, index, layout } = found;
    const { store, onDragBegin } = getOptions();
    const top = layout.y + rowsTop();
    finger.y = y;
    finger.restingY = y;
    finger.grabOffset = y - top;
    ghostTop.set(top);
    grabOffset.set(finger.grabOffset);
    store.setState({ lifted: { key, index, height: layout.height }, gap: index });
    onDragBegin();
    animationFrame = requestAnimationFrame(autoScroll);
  }

  function moveTo(y: number) {
    if (isSettling) return;
    finger.y = y;
    const { rows, store } = getOptions();
    const lifted = syncLifted();
    if (!lifted) return;
    knownRowsTop = rowsTop();
    const gap = nearestGap(rows, lifted.index, y - finger.grabOffset - knownRowsTop, topOf);
    if (gap !== store.getState().gap) store.setState({ gap });
  }

  /** The list can change during a drag: a collection folds, a page arrives, another device removes an item. */
  function syncLifted() {
    const { rows, store } = getOptions();
    const { lifted } = store.getState();
    if (!lifted) return null;
    const index = rows.findIndex((row) => row.key === lifted.key);
    const height = layoutOf(index)?.height ?? lifted.height;
    if (index === lifted.index && height === lifted.height) return lifted;
    const found = index < 0 ? null : { ...lifted, index, height };
    store.setState({ lifted: found });
    return found;
  }

  function autoScroll() {
    if (!getOptions().store.getState().lifted || isSettling) return;
    animationFrame = requestAnimationFrame(autoScroll);
    const { top, bottom, edgeSize } = restingRange();
    const { y } = finger;
    // A row that is lifted near an edge scrolls only once it has left that edge, or moves further towards it.
    if (y >= top && y <= bottom) finger.restingY = y;
    const overshoot =
      Math.min(0, y - Math.min(top, finger.restingY)) + Math.max(0, y - Math.max(bottom, finger.restingY));
    // At the end of the list the finger may wait for the next page, which must not wait for the finger.
    if (overshoot <= 0 || rowsTop() !== knownRowsTop) noteTouch();
    if (overshoot !== 0) {
      viewport()?.scrollBy(maxScrollPerFrame * Math.max(-1, Math.min(1, overshoot / edgeSize)));
    }
    // The rows also move below a resting finger when the header changes its height.
    if (rowsTop() !== knownRowsTop) moveTo(finger.y);
  }

  function release() {
    if (isSettling) return;
    cancelAnimationFrame(animationFrame);
    moveTo(finger.y);
    const { lifted, gap } = getOptions().store.getState();
    if (!lifted) return;
    isSettling = true;
    ghostTop.set(
      withTiming(topOf(gap) + rowsTop(), { duration: settleDuration }, () => {
        'worklet';
        scheduleOnRN(drop);
      }),
    );
  }

  function drop() {
    isSettling = false;
    const lifted = syncLifted();
    const { rows, store } = getOptions();
    if (lifted) moveRow(rows, lifted.index, store.getState().gap);
  }

  function step(key: string, direction: Direction) {
    const { items, nesting } = getOptions();
    if (isBusy()) return;
    const rows = rowsOf(items, nesting, key);
    const index = rows.findIndex((row) => row.key === key);
    const gap = nextGap(rows, index, direction);
    if (gap === null) return;
    moveRow(rows, index, gap);
    animationFrame = requestAnimationFrame(() => scrollIntoView(key));
  }

  function scrollIntoView(key: string) {
    viewport()?.measure();
    const layout = layoutOf(getOptions().rows.findIndex((row) => row.key === key));
    if (!layout) return;
    const range = restingRange();
    const top = layout.y + rowsTop();
    const overshoot = Math.min(top - range.top, Math.max(0, top + layout.height - range.bottom));
    if (overshoot !== 0) viewport()?.scrollBy(overshoot);
  }

  function moveRow(rows: readonly DragRow<Item>[], index: number, gap: number) {
    const { items, nesting, store, dropStore, onMove } = getOptions();
    const move = moveToGap(rows, index, gap);
    store.setState({ lifted: null });
    if (!move) return;
    const previousRows = rowsOf(items, nesting);
    const dropped = {
      rows: rowsAfterDrop(previousRows, move, rows[gap]?.key),
      previousOrder: orderOf(previousRows),
    };
    dropStore.setState({ dropped });
    // Roll back if the parent doesn't pass reordered items.
    setTimeout(() => dropStore.getState().dropped === dropped && dropStore.setState({ dropped: null }), rollbackDelay);
    onMove(move);
  }

  return {
    canLift: (y) => findLiftableRow(y) !== null,
    scrollOffset: () => viewport()?.scrollOffset() ?? 0,
    lift,
    moveTo,
    release,
    step,
    dispose: () => cancelAnimationFrame(animationFrame),
  };
}
