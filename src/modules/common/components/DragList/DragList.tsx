import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import {
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ComponentRef,
  type ReactElement,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useStore } from 'zustand';
import { dropClickAfterGesture } from '@/platform/clickAfterGesture';
import { holdTouchScroll } from '@/platform/touchScroll';
import { EnteringRow } from '../frames/Entrance';
import { ListFrame, type ListFrameProps } from '../frames/ListFrame';
import { Haptics } from '../Haptics';
import type { ScrollablePanConfig } from '../ScrollablePanConfig';
import { closeOpenRow } from '../SwipeRow/openRow';
import { DragCell } from './DragCell';
import { DragContext, DragRowContext } from './DragContext';
import { DragGhost } from './DragGhost';
import { createRowReuse, rowsOf, type DragRow, type Move, type Nesting } from './dragRules';
import { createDragStore } from './dragStore';
import { RowFrame } from './RowFrame';
import { useDragGesture } from './useDragGesture';
import { useDragging } from './useDragging';
import { useRowsAfterDrop } from './useRowsAfterDrop';

type RenderedItem<Item> = {
  item: Item;
  /** The key of the collection that holds it. */
  parent: string | null;
};

type Props<Item> = Nesting<Item> &
  Omit<ListFrameProps<DragRow<Item>>, 'data' | 'renderItem' | 'keyExtractor' | 'getItemType' | 'ref'> & {
    items: readonly Item[];
    /** Rows are drawn anew whenever this is another function. */
    renderItem: (rendered: RenderedItem<Item>) => ReactElement;
    /** Called once for every drop that changes something. The list shows the new order by itself until `items` follow. */
    onMove: (move: Move<Item>) => void;
    onDragBegin?: () => void;
    /** Space at both sides of the rows. */
    sideSpacing?: number;
    /** More space than usual before an item, by its place among its neighbours. */
    spaceAbove?: (item: Item, index: number) => number;
    /** A row is used again only for items of its shape. */
    shapeOf?: (item: Item) => string;
  };

/**
 * A list whose rows are dragged into order, and into and out of collections: by holding a row, by its `DragGrip`,
 * or with that grip's keys and screen reader actions.
 */
export function DragList<Item>({
  items,
  keyOf,
  membersOf,
  renderItem,
  onMove,
  onDragBegin,
  sideSpacing = 0,
  spaceAbove,
  shapeOf,
  ...frame
}: Props<Item>) {
  const [store] = useState(createDragStore);
  const list = useRef<FlashListRef<DragRow<Item>>>(null);
  const nesting = useMemo(() => ({ keyOf, membersOf }), [keyOf, membersOf]);
  const liftedKey = useStore(store, ({ lifted }) => lifted?.key);
  const [reuse] = useState(createRowReuse<Item>);
  const ownRows = useMemo(() => reuse(rowsOf(items, nesting, liftedKey)), [reuse, items, nesting, liftedKey]);
  const { rows, isDropped, dropStore } = useRowsAfterDrop(ownRows);
  useLayoutEffect(() => store.setState({ rowCount: rows.length }), [store, rows.length]);

  const dragging = useDragging({
    items,
    nesting,
    rows,
    list,
    store,
    dropStore,
    onMove,
    onDragBegin: () => {
      dropClickAfterGesture();
      Haptics.medium();
      closeOpenRow();
      onDragBegin?.();
    },
  });
  const { area, gesture } = useDragGesture(dragging);
  const { onBegin, onActivate, onUpdate, onDeactivate } = gesture;
  const holding: ScrollablePanConfig = {
    onBegin,
    onActivate,
    onUpdate,
    onDeactivate,
    activateAfterLongPress: 250,
    // Only holding lifts a row. By default a swipe would too, if it passes exactly the distance at which a hold fails.
    minDistance: 100,
    touchAction: 'pan-y',
  };
  const pan = usePanGesture(holding);
  const context = useMemo(() => ({ store, gesture, step: dragging.step }), [store, gesture, dragging.step]);

  const touched = useRef<ComponentRef<typeof View>>(null);
  useEffect(
    () => (touched.current ? holdTouchScroll(touched.current, () => store.getState().lifted !== null) : undefined),
    [store],
  );

  const typeOfRow = useCallback(({ kind, item }: DragRow<Item>) => `${kind} ${shapeOf?.(item)}`, [shapeOf]);
  const liftedRow = rows.find((row) => row.key === liftedKey);
  const renderRow = useCallback(
    ({ item: { key, kind, item, place }, index }: ListRenderItemInfo<DragRow<Item>>) => (
      <DragRowContext.Provider value={{ key, position: `${place.index + 1}` }}>
        <View testID={`${kind}-row`} style={{ paddingHorizontal: sideSpacing }}>
          <DragCell index={index} isGapInCollection={place.parent !== null}>
            <EnteringRow index={index}>
              <RowFrame kind={kind} spaceAbove={spaceAbove?.(item, place.index)}>
                {kind !== 'collectionEnd' && renderItem({ item, parent: place.parent })}
              </RowFrame>
            </EnteringRow>
          </DragCell>
        </View>
      </DragRowContext.Provider>
    ),
    [renderItem, sideSpacing, spaceAbove],
  );

  return (
    <DragContext.Provider value={context}>
      <GestureDetector gesture={pan}>
        <Animated.View ref={area} style={styles.area}>
          {/* Letting go of a row must not count as a press on what lies under it. */}
          <View ref={touched} style={styles.area} pointerEvents={liftedRow ? 'none' : 'auto'}>
            <ListFrame
              {...frame}
              ref={list}
              canRefresh={!liftedRow}
              holdsStill={liftedRow !== undefined || isDropped}
              data={rows}
              keyExtractor={keyOfRow}
              getItemType={typeOfRow}
              maintainVisibleContentPosition={keepScrollOffset}
              renderItem={renderRow}
            />
          </View>
          {liftedRow && (
            <DragGhost
              top={dragging.ghostTop}
              sideSpacing={sideSpacing}
              spaceAbove={spaceAbove?.(liftedRow.item, liftedRow.place.index) ?? 0}
              isCollection={liftedRow.kind === 'foldedCollection'}
            >
              {renderItem({ item: liftedRow.item, parent: liftedRow.place.parent })}
            </DragGhost>
          )}
        </Animated.View>
      </GestureDetector>
    </DragContext.Provider>
  );
}

const keyOfRow = (row: DragRow<unknown>) => row.key;

// The list would otherwise scroll along with a row that leaves its top.
const keepScrollOffset = { disabled: true };

const styles = StyleSheet.create({ area: { flex: 1 } });
