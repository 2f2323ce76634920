import { useMemo, useState } from 'react';
import { createFuzzySearch, type FuzzySearchOptions } from '@/core/fuzzySearch';

/** For a search field above a list: forgives typing errors. Keep `options` stable, as they rebuild the index. */
export function useFuzzySearch<Item>(items: readonly Item[], options: FuzzySearchOptions) {
  const [searchTerm, setSearchTerm] = useState('');
  const search = useMemo(() => createFuzzySearch(items, options), [items, options]);
  const searchResults = useMemo(() => search(searchTerm), [search, searchTerm]);
  return { searchTerm, setSearchTerm, searchResults };
}
