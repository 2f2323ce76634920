import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useMemo, useState, type ReactElement, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyboardDismissMode } from '@/platform/keyboard';
import { noteTouch } from '@/platform/touches';
import { Spacing } from '@/theme/Sizes';
import { RefreshControl } from '../controls/RefreshControl';
import { FieldScrollView } from './FieldScrollView';
import { GlidingCell, GlidingContext } from './GlidingCell';
import { ListBusyContext, useListBusy } from './listBusy';
import { SectionFrame, type LoadFrameProps } from './SectionFrame';
import { useNextPage } from './useNextPage';
import { usePullToRefresh } from './usePullToRefresh';

type ListProps<Item> = Omit<
  FlashListProps<Item>,
  | 'data'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'onEndReached'
  | 'ListFooterComponent'
  | 'CellRendererComponent'
  | 'onScroll'
  | 'onScrollBeginDrag'
>;

export type ListFrameProps<Item> = ListProps<Item> &
  LoadFrameProps & {
    data: readonly Item[];
    /** Pull to refresh. The spinner shows until the returned promise settles, and an error toast if it rejects. */
    onRefresh?: () => unknown;
    /** False while pulling down means something else, such as a drag. */
    canRefresh?: boolean;
    /** Keeps a focused field in its header or its rows above the keyboard. */
    hasFields?: boolean;
    /** False while something else, such as a drag, has already moved the rows to their new positions. */
    animatesMoves?: boolean;
    /** Loads the next page. Omit it on the last page. */
    onNextPage?: () => unknown;
    /** Replaced by a spinner while the next page loads, and by an error if it can't be loaded. */
    footer?: ReactElement | null;
    ref?: Ref<FlashListRef<Item>>;
  };

/** FlashList's default on phones. Its web default is twice that, all rendered at once when a page arrives. */
const drawDistance = 250;

/**
 * How many screens before the end the next page is requested. A user who has loaded one page will probably keep
 * scrolling, so later pages are prefetched early. A failure resets it, so that reaching the end retries.
 */
const screensAhead = { initial: 0.5, prefetch: 4 };

/** Every long list of the app: loading, error and empty states, pull to refresh and pagination. */
export function ListFrame<Item>({
  isLoading,
  loaderType,
  hasFailed,
  errorTitle,
  errorText,
  onRetry,
  onRefresh,
  canRefresh = true,
  animatesMoves = true,
  hasFields = false,
  onNextPage,
  footer = null,
  ...list
}: ListFrameProps<Item>) {
  const activity = useListBusy(!isLoading && list.data.length > 0);
  const nextPage = useNextPage(list.data, onNextPage);
  const pull = usePullToRefresh(() => {
    nextPage.resetEndReached();
    return onRefresh?.();
  });
  const canLoadMore = onNextPage !== undefined && !pull.refreshing && !nextPage.isWaiting && list.data.length > 0;

  const { data, keyExtractor } = list;
  const [shown, setShown] = useState({ data, before: data });
  if (shown.data !== data) setShown({ data, before: shown.data });
  const { before } = shown;
  const rows = useMemo(() => {
    const keysOf = (items: readonly Item[]) => items.map((item, index) => keyExtractor?.(item, index));
    const [keys, keysBefore] = [keysOf(data), keysOf(before)];
    const allKeys = new Set([...keys, ...keysBefore]);
    const isReordered = allKeys.size === keys.length && allKeys.size === keysBefore.length;
    return {
      keyAt: (index: number) => keys[index],
      animatesMoves: animatesMoves && keyExtractor !== undefined,
      isShifted(index: number) {
        const key = keysBefore[index];
        return !isReordered && key !== keys[index] && keys.includes(key);
      },
    };
  }, [data, before, keyExtractor, animatesMoves]);

  return (
    <SectionFrame {...{ isLoading, loaderType, hasFailed, errorTitle, errorText, onRetry }}>
      <ListBusyContext value={activity.isBusy}>
        <GlidingContext value={rows}>
          <FlashList
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={keyboardDismissMode}
            showsVerticalScrollIndicator={false}
            drawDistance={drawDistance}
            renderScrollComponent={hasFields ? FieldScrollView : undefined}
            {...list}
            data={nextPage.rows}
            contentContainerStyle={[styles.content, list.contentContainerStyle]}
            refreshControl={onRefresh && <RefreshControl {...pull} enabled={canRefresh} />}
            onEndReached={canLoadMore ? nextPage.run : undefined}
            onEndReachedThreshold={nextPage.hasSucceeded ? screensAhead.prefetch : screensAhead.initial}
            ListFooterComponent={nextPage.isWaiting || nextPage.hasFailed ? <NextPageStatus {...nextPage} /> : footer}
            onScroll={(event) => {
              noteTouch();
              activity.onScroll(event);
              nextPage.onScroll();
            }}
            // Android has no overscroll, so a drag at the end emits no scroll event.
            onScrollBeginDrag={nextPage.onScroll}
            CellRendererComponent={GlidingCell}
          />
        </GlidingContext>
      </ListBusyContext>
    </SectionFrame>
  );
}

type NextPageStatusProps = Pick<ReturnType<typeof useNextPage>, 'hasFailed' | 'run'>;

function NextPageStatus({ hasFailed, run }: NextPageStatusProps) {
  return (
    <View style={styles.nextPage}>
      <SectionFrame isInline isLoading={!hasFailed} hasFailed={hasFailed} onRetry={run} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Lets the empty state fill the list.
  content: { flexGrow: 1 },
  nextPage: { padding: Spacing.MD },
});
