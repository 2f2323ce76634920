/*
 * Shows retailers in a grid and narrows them by a fuzzy search while the user types. The search
 * only knows the vendors passed in, so a query also makes `useAllPages` fetch the pages that are
 * left, and what they add to `vendors` is searched in turn. Without a query, pages load when the
 * list asks for them. The footer shows how the extra loading is going.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { VendorFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { ListFrame, SearchInput, SectionFrame, useAllPages, useFuzzySearch, useTopOfResults } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { NoSearchResults } from '../../search/results/NoSearchResults';
import type { AddMode } from '../../shared/AddMode';
import { CatalogTitleSection } from '../sections/CatalogTitleSection';
import { VendorTile } from '../sections/VendorTile';
import { useVendorTileSize, VENDOR_TILE_GAP } from '../useVendorTileSize';

type Props = {
  /** For the tiles. */
  id: string;
  vendors: readonly VendorFragment[];
  refresh: () => Promise<unknown>;
  onNextPage: (() => Promise<unknown>) | undefined;
  endCursor: string | null | undefined;
  addMode: AddMode | undefined;
};

/** Retailers, four to a row, with a search among them. */
export function VendorsList({ id, vendors, refresh, onNextPage, endCursor, addMode }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const size = useVendorTileSize();
  const [searchTerm, setSearchTerm] = useState('');
  const searchResults = useFuzzySearch(vendors, searchTerm, searchOptions);
  // A field with nothing but spaces counts as no search: '  ' becomes '', which keeps the title
  // and the usual paging.
  const query = searchTerm.trim();
  const list = useTopOfResults<VendorFragment>(query);
  // What the user is looking for may be on a page that hasn't loaded yet.
  const otherPages = useAllPages({ onNextPage, endCursor, isNeeded: query !== '' });
  // No results is only a final answer when no page is loading and none has failed. After a failure
  // the list stays in place, because its footer holds the retry.
  const hasSearchedAll = !otherPages.isLoading && !otherPages.hasFailed;

  // Depends on the tile's inputs but not on the search term, so typing alone doesn't give the list
  // a new renderer.
  const renderItem = useCallback(
    ({ item }: { item: VendorFragment }) => (
      <View style={styles.cell}>
        <VendorTile id={id} item={item} size={size} addMode={addMode} />
      </View>
    ),
    [id, size, addMode],
  );
  // The list gets no `onNextPage` during a search, since `useAllPages` is already fetching the
  // pages and both could ask for the same one.
  return (
    <>
      <SearchInput
        placeholder={t('Shop:catalog.search')}
        value={searchTerm}
        onChange={setSearchTerm}
        containerStyle={styles.search}
      />
      {query && hasSearchedAll && searchResults.length === 0 ? (
        <NoSearchResults query={query} />
      ) : (
        <ListFrame
          ref={list}
          data={searchResults}
          keyExtractor={(vendor) => vendor.id}
          renderItem={renderItem}
          numColumns={4}
          onRefresh={refresh}
          onNextPage={query ? undefined : onNextPage}
          ListHeaderComponent={query ? null : <CatalogTitleSection title={t('Shop:catalog.exploreAll')} />}
          ListHeaderComponentStyle={styles.title}
          footer={
            <View style={styles.footer}>
              <SectionFrame isInline {...otherPages} />
            </View>
          }
          contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
        />
      )}
    </>
  );
}

/**
 * Text that matches either the id or the label finds a retailer. Defined outside the component, so
 * each render passes the same object.
 */
const searchOptions = { keys: ['id', 'label'], threshold: 0.3 };

const styles = StyleSheet.create({
  search: { margin: Spacing.MD },
  title: { marginHorizontal: -VENDOR_TILE_GAP, paddingBottom: Spacing.MD },
  // With the tiles centred in their cells, the sides are then as wide as those of the screen's other parts.
  list: { paddingHorizontal: VENDOR_TILE_GAP },
  cell: { alignItems: 'center', paddingBottom: Spacing.MD },
  footer: { padding: Spacing.SM },
});
