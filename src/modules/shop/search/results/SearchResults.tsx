import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWarehouseNativeFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import type { AddMode } from '@/navigation/routes/shopParameters';
import { ProductGrid } from '../../catalogue/lists/ProductGrid';
import { mapProductFragmentToShopProduct } from '../../products/shopProduct';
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
  const canFilter = useWarehouseNativeFlag('shop_search_screen_filter_and_sort');
  const { vendors, minPrice, maxPrice } = useShopSearchFilterStore(({ filters }) => filters);
  const { products, load } = useSearchCommerceProducts({
    filters: { query, vendors, maxPrice: maxPrice || null, minPrice: minPrice || null },
  });
  const found = useMemo(() => products?.map((product) => mapProductFragmentToShopProduct(product)), [products]);

  if (load.hasFailed) return <SectionFrame hasFailed errorText={t('Shop:error.subTitle')} onRetry={load.onRetry} />;
  if (!found) return <SearchResultsLoader />;
  return (
    <View style={styles.results}>
      {canFilter && <FilteringAndSorting />}
      {found.length > 0 ? (
        <ProductGrid products={found} load={load} addMode={addMode} />
      ) : (
        <NoSearchResults query={query} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ results: { flex: 1 } });
