/*
 * Turns the loaded accounts of one platform into a single three-column list. `gridRows` flattens
 * the accounts into rows, `renderItem` picks a component by the row's kind, and `spanNotices`
 * gives everything but a tile the full width. The selection belongs to the caller: a press goes
 * out through `onToggle`, and the new `selection` comes back as a place on each tile. While `load`
 * reports loading, a spinner stands in for the list.
 */
import { useCallback, useMemo } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UgcContentInput } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, ListFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { placeIn, type Selection } from '../selection';
import type { MediaSource, SocialIntegration } from '../sources/mediaSource';
import { FailedAccount } from './FailedAccount';
import { gridRows, type GridRow } from './gridRows';
import { MediaTile } from './MediaTile';
import { ShowMore } from './ShowMore';

type Props = {
  source: MediaSource;
  /** For screen readers, which can't see the pictures. */
  platformName: string;
  selection: Selection;
  /** Keep this stable: a new function re-renders every tile. */
  onToggle: (item: UgcContentInput) => void;
};

/** What a platform needs to render the grid of its own media. */
export type PlatformGridProps = Omit<Props, 'source'> & { integrations: readonly SocialIntegration[] };

const NUMBER_OF_COLUMNS = 3;

/** The photos and videos of a platform's connected accounts, to choose from. */
export function MediaGrid({ source: { accounts, load, refresh }, platformName, selection, onToggle }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  // Depends on the accounts alone, so choosing a picture doesn't build the rows again.
  const rows = useMemo(() => gridRows(accounts), [accounts]);

  // Changes with each selection, so that the list asks for its tiles again. `MediaTile` is
  // memoized, so a tile whose place stayed the same isn't drawn anew.
  const renderItem = useCallback(
    ({ item: row }: { item: GridRow }) => {
      switch (row.kind) {
        case 'media':
          return (
            <MediaTile
              item={row.item}
              label={`${platformName} ${row.number}`}
              place={placeIn(selection, row.item)}
              onToggle={onToggle}
            />
          );
        case 'empty':
          return <Text style={styles.notice}>{t('Shop:addNewContent.noPostsFound')}</Text>;
        // With keys, or a recycled row would go on waiting for another account.
        case 'failed':
          return <FailedAccount key={row.key} load={refresh} />;
        case 'end':
          return <ShowMore key={row.key} load={row.loadNextPage} />;
      }
    },
    [platformName, selection, onToggle, styles, t, refresh],
  );

  if (load?.isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator aria-label={t('Global:loading')} />
      </View>
    );
  }
  // Scrolling continues the last account only; those above it end in a `ShowMore` row. Without
  // accounts, `at(-1)` is undefined and there is no next page.
  return (
    <ListFrame
      data={rows}
      renderItem={renderItem}
      keyExtractor={({ key }) => key}
      getItemType={({ kind }) => kind}
      numColumns={NUMBER_OF_COLUMNS}
      overrideItemLayout={spanNotices}
      animatesMoves={false}
      hasFailed={load?.hasFailed}
      onRetry={load?.onRetry}
      onRefresh={refresh}
      onNextPage={accounts.at(-1)?.loadNextPage}
      contentContainerStyle={{ paddingBottom: bottom + Spacing.MD }}
    />
  );
}

/**
 * Writes the span into the object it receives instead of returning one: 1 for a picture, 3 for any
 * other kind of row.
 */
const spanNotices = (layout: { span?: number }, { kind }: GridRow): void => {
  layout.span = kind === 'media' ? 1 : NUMBER_OF_COLUMNS;
};

const themedStyles = ThemedStyleSheet.create({
  loading: { justifyContent: 'center', height: 275 },
  notice: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center', padding: Spacing.L },
});
