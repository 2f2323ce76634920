import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useMemo, type ReactElement, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import { ActivityIndicator } from '../ActivityIndicator';
import { RefreshControl } from '../controls/RefreshControl';
import { FieldScrollView } from './FieldScrollView';
import { FlingContext, useFling } from './fling';
import { GlidingCell, GlidingContext } from './GlidingCell';
import { SectionFrame, type LoadState } from './SectionFrame';
import { useNextPage } from './useNextPage';
import { useWaiting } from './useWaiting';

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
  LoadState & {
    data: readonly Item[];
    /** Pulling the list down runs it. The spinner stays until it is done. */
    onRefresh?: () => unknown;
    /** False while a pull means something else. */
    canRefresh?: boolean;
    /** True while rows that change their places have got there already in another way. */
    holdsStill?: boolean;
    /** Keeps a focused field in its rows above the keyboard. */
    hasFields?: boolean;
    /** Loads the next page. Left out on the last one. */
    onNextPage?: () => unknown;
    /** Gives way to a spinner while the next page loads. */
    footer?: ReactElement | null;
    ref?: Ref<FlashListRef<Item>>;
  };

/** As on phones. Browsers would draw twice as far beyond the screen, and that all at once when a page comes. */
const drawDistance = 250;

/**
 * How far before the end the next page is asked for. Who has gone on once goes on further, and shouldn't meet the end
 * again. After a failure it is as at first, so that reaching the end tries once more.
 */
const screensAhead = { atFirst: 0.5, goingOn: 4 };

/** Every long list of the app: it loads, fails, is empty, refreshes and goes on in one way. */
export function ListFrame<Item>({
  isLoading,
  loaderType,
  hasFailed,
  errorTitle,
  errorText,
  onRetry,
  onRefresh,
  canRefresh = true,
  holdsStill = false,
  hasFields = false,
  onNextPage,
  footer = null,
  ...list
}: ListFrameProps<Item>) {
  const fling = useFling();
  const nextPage = useNextPage(list.data, onNextPage);
  const refresh = useWaiting(() => {
    nextPage.watchEndAnew();
    return onRefresh?.();
  });
  const canGoOn = onNextPage !== undefined && !refresh.isWaiting && !nextPage.isWaiting && list.data.length > 0;

  const { data, keyExtractor } = list;
  const rows = useMemo(() => {
    const keyAt = (index: number) => (data[index] === undefined ? undefined : keyExtractor?.(data[index], index));
    return { keyAt, holdsStill: holdsStill || !keyExtractor };
  }, [data, keyExtractor, holdsStill]);

  return (
    <SectionFrame {...{ isLoading, loaderType, hasFailed, errorTitle, errorText, onRetry }}>
      <FlingContext value={fling.isFlung}>
        <GlidingContext value={rows}>
          <FlashList
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
            showsVerticalScrollIndicator={false}
            drawDistance={drawDistance}
            renderScrollComponent={hasFields ? FieldScrollView : undefined}
            {...list}
            data={nextPage.rows}
            contentContainerStyle={[styles.content, list.contentContainerStyle]}
            refreshControl={
              onRefresh && (
                <RefreshControl refreshing={refresh.isWaiting} onRefresh={refresh.run} enabled={canRefresh} />
              )
            }
            onEndReached={canGoOn ? nextPage.run : undefined}
            onEndReachedThreshold={nextPage.hasSucceeded ? screensAhead.goingOn : screensAhead.atFirst}
            ListFooterComponent={nextPage.isWaiting ? <NextPageSpinner /> : footer}
            onScroll={(event) => {
              fling.onScroll(event);
              nextPage.onScroll();
            }}
            // At its end an Android list doesn't move.
            onScrollBeginDrag={nextPage.onScroll}
            CellRendererComponent={GlidingCell}
          />
        </GlidingContext>
      </FlingContext>
    </SectionFrame>
  );
}

function NextPageSpinner() {
  return (
    <View style={styles.spinner}>
      <ActivityIndicator />
    </View>
  );
}

const styles = StyleSheet.create({
  // What shows in place of rows may fill the list.
  content: { flexGrow: 1 },
  spinner: { alignItems: 'center', padding: Spacing.MD },
});
