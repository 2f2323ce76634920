/*
 * Searches with the query and the filters of the store, and picks one of four views: an error, a
 * loader, a grid or the empty state. Results pass through useLingering on the way, so earlier ones
 * can stay up while the next response is awaited. The empty state therefore gets the query stored
 * with the results, not the current one.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUserFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { ProductGrid } from '../../catalogue/lists/ProductGrid';
import { toShopProducts } from '../../products/shopProduct';
import type { AddMode } from '../../shared/AddMode';
import { useLingering } from '../../useLingering';
import { FilteringAndSorting } from '../filters/FilteringAndSorting';
import { useShopSearchFilterStore } from '../ShopSearchFilterStore';
import { useSearchCommerceProducts } from '../useSearchCommerceProducts';
import { NoSearchResults } from './NoSearchResults';
import { SearchResultsLoader } from './SearchResultsLoader';

type Props = {
  query: string;
  addMode?: AddMode;
};

/** What the catalogue has for a search, with the filters of `ShopSearchFilterStore`. */
export function SearchResults({ query, addMode }: Props) {
  const { t } = useTranslation();
  const canFilter = useUserFlag('shop_search_screen_filter_and_sort');
  const { vendors, minPrice, maxPrice } = useShopSearchFilterStore(({ filters }) => filters);
  // The store has 0 for an open end of the price range, the request takes null: 0 and 50000 become
  // a minPrice of null and a maxPrice of 50000.
  const { products, load } = useSearchCommerceProducts({
    filters: { query, vendors, maxPrice: maxPrice || null, minPrice: minPrice || null },
    fetchPolicy: 'no-cache',
  });
  // Query and products are bundled so that whatever lingers keeps the text it was bundled with.
  const results = useMemo(() => products && { query, found: toShopProducts(products) }, [products, query]);
  const shown = useLingering(results);

  // Comes before the check of shown, since results that still linger would otherwise hide the
  // error and its retry.
  if (load.hasFailed) return <SectionFrame hasFailed errorText={t('Shop:error.subTitle')} onRetry={load.onRetry} />;
  if (!shown) return <SearchResultsLoader />;
  return (
    <View style={styles.results}>
      {canFilter && <FilteringAndSorting />}
      {shown.found.length > 0 ? (
        <ProductGrid products={shown.found} addMode={addMode} />
      ) : (
        <NoSearchResults query={shown.query} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ results: { flex: 1 } });
