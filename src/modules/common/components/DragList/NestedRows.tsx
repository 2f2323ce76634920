/*
 * Renders all rows of a nested list and gives the drag code a handle for measuring and scrolling
 * them. `measure` has to run first in a drag: it stores where the rows and the viewport are,
 * relative to the list's top at that moment. The other methods work from that snapshot, the scroll
 * area's current offset and the row heights collected by `onLayout`. No further view is measured
 * while the drag goes on.
 */
import { useImperativeHandle, useRef, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import { View, type HostInstance, type StyleProp, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { noScrollAnchoring } from '@/platform/scrollAnchoring';
import type { ScrollArea } from '../frames/ScrollArea';
import { SectionFrame, type LoadFrameProps } from '../frames/SectionFrame';
import { usePressHoldOnChange } from '../layers/usePressHold';
import type { DragRow } from './dragRules';
import type { RowsViewport } from './RowsViewport';

type RenderRow<Item> = (info: { item: DragRow<Item>; index: number }) => ReactElement;

type Props<Item> = LoadFrameProps & {
  ref: Ref<RowsViewport>;
  scrollArea: ScrollArea;
  /** Receives the scroll area's offset at each `measure`. */
  startOffset: SharedValue<number>;
  data: readonly DragRow<Item>[];
  renderItem: RenderRow<Item>;
  ListHeaderComponent?: ReactNode;
  ListEmptyComponent?: ReactNode;
  footer?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Auto-scrolling stops when the first or last row is this far inside the viewport. */
const endClearance = 24;

/** The rows of a `DragList` inside another scroll view. All of them are rendered. */
export function NestedRows<Item>({
  ref,
  scrollArea,
  startOffset,
  data: rows,
  renderItem,
  ListHeaderComponent,
  ListEmptyComponent,
  footer,
  contentContainerStyle,
  testID,
  ...loadState
}: Props<Item>) {
  const list = useRef<HostInstance>(null);
  const rowsView = useRef<HostInstance>(null);
  // Heights only: browsers send no layout event for a view that merely moves.
  const [heights] = useState(() => new Map<string, number>());
  // A ref, because the handle is rebuilt whenever the rows change and must still see the snapshot
  // taken before.
  const start = useRef({ offset: 0, rowsTop: 0, visibleRange: { top: 0, bottom: 0 } });

  usePressHoldOnChange(rows.length);

  useImperativeHandle(ref, () => {
    // Scrolling down moves the rows up by the same amount. Rows measured at 60 with an offset of
    // 200 are at 10 once the offset is 250.
    const rowsTop = () => start.current.rowsTop - (scrollArea.offset.get() - start.current.offset);
    return {
      measure() {
        const listTop = list.current?.getBoundingClientRect().top ?? 0;
        // Without a viewport the range is infinite. Nothing then counts as hidden, so `scrollBy`
        // does nothing.
        const viewport = scrollArea.measureViewport() ?? { top: -Infinity, bottom: Infinity };
        start.current = {
          offset: scrollArea.offset.get(),
          rowsTop: (rowsView.current?.getBoundingClientRect().top ?? 0) - listTop,
          visibleRange: { top: viewport.top - listTop, bottom: viewport.bottom - listTop },
        };
        startOffset.set(start.current.offset);
      },
      rowsTop,
      visibleRange: () => start.current.visibleRange,
      // `y` counts from the top of the rows and is the sum of the heights before this one, which
      // holds as long as the rows are stacked without gaps. Gives undefined for an index without a
      // row.
      layoutOf(index) {
        const row = rows[index];
        return row && { y: heightOf(rows.slice(0, index), heights), height: heightOf([row], heights) };
      },
      scrollOffset: () => scrollArea.offset.get(),
      // Limits the distance to what is still hidden on that side. With ten rows of 100, rows at 0
      // and a visible range of 200 to 700, up to 224 is allowed upwards and 324 downwards, so a
      // request for 400 scrolls by 324.
      scrollBy(distance) {
        const { top, bottom } = start.current.visibleRange;
        const hiddenAbove = Math.max(0, top + endClearance - rowsTop());
        const hiddenBelow = Math.max(0, rowsTop() + heightOf(rows, heights) + endClearance - bottom);
        const allowed = Math.max(-hiddenAbove, Math.min(hiddenBelow, distance));
        if (allowed !== 0) scrollArea.scrollBy(allowed);
      },
    };
  }, [rows, heights, scrollArea, startOffset]);

  return (
    <SectionFrame {...loadState}>
      <View ref={list} testID={testID} style={contentContainerStyle}>
        {ListHeaderComponent}
        <View ref={rowsView} style={noScrollAnchoring}>
          {rows.map((row, index) => (
            <View key={row.key} onLayout={({ nativeEvent }) => heights.set(row.key, nativeEvent.layout.height)}>
              {renderItem({ item: row, index })}
            </View>
          ))}
        </View>
        {rows.length === 0 ? ListEmptyComponent : null}
        {footer}
      </View>
    </SectionFrame>
  );
}

/**
 * A row that has had no layout event yet counts as 0.
 */
const heightOf = (rows: readonly DragRow<unknown>[], heights: ReadonlyMap<string, number>) =>
  rows.reduce((sum, row) => sum + (heights.get(row.key) ?? 0), 0);
