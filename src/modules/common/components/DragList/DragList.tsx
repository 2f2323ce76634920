import { use, useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, View, type HostInstance } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useStore } from 'zustand';
import { useTranslation } from '@/i18n/useTranslation';
import { dropClickAfterGesture } from '@/platform/clickAfterGesture';
import { blockTouchScroll } from '@/platform/touchScroll';
import { EnteringRow } from '../frames/Entrance';
import type { ListFrameProps } from '../frames/ListFrame';
import { ScrollAreaContext } from '../frames/ScrollArea';
import type { LoadFrameProps } from '../frames/SectionFrame';
import { Haptics } from '../Haptics';
import { closeOpenRow } from '../SwipeRow/openRow';
import { DragCell } from './DragCell';
import { DragContext, DragRowContext } from './DragContext';
import { DragGhost } from './DragGhost';
import { createRowMemo, describeMembers, rowsOf, type DragRow, type Move, type Nesting } from './dragRules';
import { createDragStore } from './dragStore';
import { NestedRows } from './NestedRows';
import { RowFrame } from './RowFrame';
import type { RowsViewport } from './RowsViewport';
import { useDragController } from './useDragController';
import { useDragGesture } from './useDragGesture';
import { useOptimisticRows } from './useOptimisticRows';
import { VirtualizedRows } from './VirtualizedRows';

type ItemInfo<Item> = {
  item: Item;
  /** The key of the collection that contains the item. */
  parent: string | null;
};

type Props<Item> = Nesting<Item> &
  LoadFrameProps &
  Pick<
    ListFrameProps<Item>,
    'onRefresh' | 'onNextPage' | 'onLoad' | 'hasFields' | 'footer' | 'contentContainerStyle' | 'testID'
  > & {
    /** To scroll a list that isn't inside another scroll view. */
    ref?: ListFrameProps<DragRow<Item>>['ref'];
    items: readonly Item[];
    /** Keep this stable: a new function re-renders every row. */
    renderItem: (info: ItemInfo<Item>) => ReactElement;
    /** Called for each drop that changes the order. The list shows the new order optimistically until `items` change. */
    onMove: (move: Move<Item>) => void;
    /** Of a collection. Screen readers say it with the place of each member. */
    titleOf?: (collection: Item) => string;
    ListHeaderComponent?: ReactElement | null;
    ListEmptyComponent?: ReactElement | null;
    /** Horizontal padding of the rows. */
    sideSpacing?: number;
    /** Extra space above an item. `index` counts within its collection. */
    spaceAbove?: (item: Item, index: number) => number;
    /** Rows are only recycled between items of the same shape. */
    shapeOf?: (item: Item) => string;
  };

/**
 * A list whose rows are reordered, and moved into and out of collections: by a long press, by dragging a `DragGrip`,
 * or with the grip's arrow keys and screen reader actions.
 *
 * On its own it fills its parent and is a virtualized `ListFrame`. Inside a `ScreenFrame` or a `BottomSheet` it is as
 * high as its rows and auto-scrolls that frame instead.
 */
export function DragList<Item>({
  ref,
  items,
  keyOf,
  membersOf,
  titleOf,
  renderItem,
  onMove,
  onRefresh,
  onNextPage,
  onLoad,
  hasFields,
  sideSpacing = 0,
  spaceAbove,
  shapeOf,
  ...listProps
}: Props<Item>) {
  const scrollArea = use(ScrollAreaContext);
  if (scrollArea && (onRefresh ?? onNextPage ?? onLoad)) {
    throw new Error('onRefresh, onNextPage and onLoad need a DragList that is not inside another scroll view');
  }

  const [store] = useState(createDragStore);
  const viewport = useRef<RowsViewport>(null);
  const startOffset = useSharedValue(0);
  const nesting = useMemo(() => ({ keyOf, membersOf }), [keyOf, membersOf]);
  const liftedKey = useStore(store, ({ lifted }) => lifted?.key);
  const [memoize] = useState(createRowMemo<Item>);
  const propRows = useMemo(() => memoize(rowsOf(items, nesting, liftedKey)), [memoize, items, nesting, liftedKey]);
  const { rows, isDropped, dropStore } = useOptimisticRows(propRows);
  const { t } = useTranslation();
  useLayoutEffect(() => {
    const describe = (item: Item, position: number, total: number) =>
      t('Global:positionInCollection', { position, total, collection: titleOf?.(item) ?? '' });
    store.setState({ rowCount: rows.length, memberPositions: describeMembers(rows, describe) });
  }, [store, rows, titleOf, t]);

  const controller = useDragController({
    items,
    nesting,
    rows,
    viewport,
    store,
    dropStore,
    onMove,
    onDragBegin: () => {
      dropClickAfterGesture();
      Haptics.medium();
      closeOpenRow();
    },
  });
  const { gesture, isGripTouched } = useDragGesture(controller);
  const { step } = controller;
  const context = useMemo(() => ({ store, isGripTouched, step }), [store, isGripTouched, step]);

  const content = useRef<HostInstance>(null);
  useEffect(
    () => (content.current ? blockTouchScroll(content.current, () => store.getState().lifted !== null) : undefined),
    [store],
  );

  const typeOfRow = useCallback(({ kind, item }: DragRow<Item>) => `${kind} ${shapeOf?.(item)}`, [shapeOf]);
  const liftedRow = rows.find((row) => row.key === liftedKey);
  const renderRow = useCallback(
    ({ item: { key, kind, item, place }, index }: { item: DragRow<Item>; index: number }) => (
      <DragRowContext value={{ key, position: `${place.index + 1}` }}>
        <View testID={`${kind}-row`} style={{ paddingHorizontal: sideSpacing }}>
          <DragCell index={index} isGapInCollection={place.parent !== null}>
            <EnteringRow index={index}>
              <RowFrame kind={kind} spaceAbove={spaceAbove?.(item, place.index)}>
                {kind !== 'collectionEnd' && renderItem({ item, parent: place.parent })}
              </RowFrame>
            </EnteringRow>
          </DragCell>
        </View>
      </DragRowContext>
    ),
    [renderItem, sideSpacing, spaceAbove],
  );

  const rowsProps = { ...listProps, ref: viewport, data: rows, renderItem: renderRow };
  const fill = scrollArea ? null : styles.fill;

  return (
    <DragContext value={context}>
      <View style={fill ?? styles.aboveSiblings}>
        <GestureDetector gesture={gesture}>
          <View collapsable={false} style={fill}>
            {/* Releasing a row must not press what is under it. */}
            <View ref={content} collapsable={false} pointerEvents={liftedRow ? 'none' : 'auto'} style={fill}>
              {scrollArea ? (
                <NestedRows {...rowsProps} scrollArea={scrollArea} startOffset={startOffset} />
              ) : (
                <VirtualizedRows
                  {...rowsProps}
                  listRef={ref}
                  getItemType={typeOfRow}
                  onRefresh={onRefresh}
                  onNextPage={onNextPage}
                  onLoad={onLoad}
                  hasFields={hasFields}
                  canRefresh={!liftedRow}
                  animatesMoves={!liftedRow && !isDropped}
                />
              )}
            </View>
            {liftedRow && (
              <DragGhost
                top={controller.ghostTop}
                scrollOffset={scrollArea?.offset}
                startOffset={startOffset}
                sideSpacing={sideSpacing}
                spaceAbove={spaceAbove?.(liftedRow.item, liftedRow.place.index) ?? 0}
                isCollection={liftedRow.kind === 'foldedCollection'}
              >
                {renderItem({ item: liftedRow.item, parent: liftedRow.place.parent })}
              </DragGhost>
            )}
          </View>
        </GestureDetector>
      </View>
    </DragContext>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The ghost can leave a nested list, and must not slip under the content that follows.
  aboveSiblings: { zIndex: 1 },
});
