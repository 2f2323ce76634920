/*
 * Chooses where the products of a list come from by the id of its section, and hands them with
 * their load state to `ProductList`. Trending and recommended products have queries of their own
 * and take no filters, whereas a retailer and other sections go through the product search with
 * filters from `sectionFilters`. Each source is a component of its own, so only the hooks of the
 * chosen one run.
 */
import { useState } from 'react';
import type { FilterFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchInput } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useSearchCommerceProducts } from '../../search/useSearchCommerceProducts';
import type { AddMode } from '../../shared/AddMode';
import { useLingering } from '../../useLingering';
import { ProductList } from './ProductList';
import { sectionFilters } from './sectionFilters';
import { useGetProductRecommendations } from './useGetProductRecommendations';
import { useGetTrendingProducts } from './useGetTrendingProducts';

type Props = { filters?: Partial<FilterFragment> | null; addMode?: AddMode };

const TrendingProducts = ({ addMode }: Props) => <ProductList {...useGetTrendingProducts()} addMode={addMode} />;

const RecommendedProducts = ({ addMode }: Props) => (
  <ProductList {...useGetProductRecommendations(50)} addMode={addMode} />
);

/** All of a retailer's products, with a search among them. */
function RetailerProducts({ filters, addMode }: Props) {
  const { t } = useTranslation();
  const [query, setQuery] = useState('');
  // The typed text comes last so that it replaces a query among the filters. With `{ vendors:
  // ['loaf'], query: null }` and 'pan' typed, the search gets `{ vendors: ['loaf'], query: 'pan'
  // }`.
  const { products, load } = useSearchCommerceProducts({ filters: { ...sectionFilters(filters), query } });
  return (
    <>
      <SearchInput
        placeholder={t('Shop:catalog.searchProducts')}
        value={query}
        onChange={setQuery}
        containerStyle={{ margin: Spacing.MD, marginBottom: 0 }}
      />
      <ProductList products={useLingering(products)} load={load} addMode={addMode} />
    </>
  );
}

const SectionProducts = ({ filters, addMode }: Props) => (
  <ProductList {...useSearchCommerceProducts({ filters: sectionFilters(filters), pageSize: 50 })} addMode={addMode} />
);

/** The id says what kind of section it is. That of a retailer is the id of the grid that it was opened from. */
export function SectionContent({ id, ...list }: Props & { id: string }) {
  switch (id) {
    case 'trending':
      return <TrendingProducts {...list} />;
    case 'recommended':
      return <RecommendedProducts {...list} />;
    case 'vendors':
      return <RetailerProducts {...list} />;
    // Ids such as 'wear' or 'kitchen' end up here, where the filters alone decide what is listed.
    default:
      return <SectionProducts {...list} />;
  }
}
