import { useFlashListContext } from '@shopify/flash-list';
import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { ListFrame, type ListFrameProps } from '../frames/ListFrame';
import { useListScrollOffset } from '../frames/useListScrollOffset';
import type { DragRow } from './dragRules';
import type { RowsViewport } from './RowsViewport';

type Props<Item> = Omit<ListFrameProps<DragRow<Item>>, 'ref' | 'keyExtractor' | 'ListHeaderComponent'> & {
  ref: Ref<RowsViewport>;
  listRef: ListFrameProps<DragRow<Item>>['ref'];
  ListHeaderComponent?: ReactNode;
};

/** The rows of a `DragList` that scrolls by itself. */
export function VirtualizedRows<Item>({ ref, listRef, ListHeaderComponent, ...listProps }: Props<Item>) {
  return (
    <ListFrame
      {...listProps}
      ref={listRef}
      ListHeaderComponent={<Header ref={ref}>{ListHeaderComponent}</Header>}
      keyExtractor={keyOfRow}
    />
  );
}

/** What is above the rows. Being inside the list, it can tell where they are. */
function Header({ ref, children }: { ref: Ref<RowsViewport>; children: ReactNode }) {
  const context = useFlashListContext();
  // FlashList's own offset is wrong between a change of the header's height and the next scroll event.
  const listOffset = useListScrollOffset();

  useImperativeHandle(ref, () => {
    const list = () => context?.getRef();
    const rowsTop = () => (list()?.getFirstItemOffset() ?? 0) - listOffset.get();
    return {
      // The list itself never moves, only its rows do.
      measure: () => {},
      rowsTop,
      visibleRange: () => ({ top: 0, bottom: list()?.getWindowSize().height ?? 0 }),
      layoutOf: (index) => list()?.getLayout(index),
      scrollOffset: () => -rowsTop(),
      scrollBy(distance) {
        const offset = Math.max(0, listOffset.get() + distance);
        list()?.scrollToOffset({ offset, animated: false, skipFirstItemOffset: true });
      },
    };
  }, [context, listOffset]);

  // FlashList only measures where its rows begin when it renders, and a header can change its height by itself.
  return (
    <View testID="drag-list-header" onLayout={() => context?.layout()}>
      {children}
    </View>
  );
}

const keyOfRow = (row: DragRow<unknown>) => row.key;
