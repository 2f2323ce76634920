import type { FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { ListFrame, type ListFrameProps } from '../frames/ListFrame';
import type { DragRow } from './dragRules';
import type { RowsViewport } from './RowsViewport';

type Props<Item> = Omit<ListFrameProps<DragRow<Item>>, 'ref' | 'keyExtractor'> & { ref: Ref<RowsViewport> };

/** The rows of a `DragList` that scrolls by itself. */
export function VirtualizedRows<Item>({ ref, ...listProps }: Props<Item>) {
  const list = useRef<FlashListRef<DragRow<Item>>>(null);

  useImperativeHandle(ref, () => {
    const scrollOffset = () => list.current?.getAbsoluteLastScrollOffset() ?? 0;
    return {
      // The list itself never moves, only its rows do.
      measure: () => {},
      rowsTop: () => (list.current?.getFirstItemOffset() ?? 0) - scrollOffset(),
      visibleRange: () => ({ top: 0, bottom: list.current?.getWindowSize().height ?? 0 }),
      layoutOf: (index) => list.current?.getLayout(index),
      scrollOffset,
      scrollBy(distance) {
        const offset = Math.max(0, scrollOffset() + distance);
        list.current?.scrollToOffset({ offset, animated: false, skipFirstItemOffset: true });
      },
    };
  }, []);

  return (
    <ListFrame {...listProps} ref={list} keyExtractor={keyOfRow} maintainVisibleContentPosition={keepScrollOffset} />
  );
}

const keyOfRow = (row: DragRow<unknown>) => row.key;

// Otherwise the list would scroll along with its first visible row when that is moved.
const keepScrollOffset = { disabled: true };
