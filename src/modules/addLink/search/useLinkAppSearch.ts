import { useMemo, useState } from 'react';
import type { LinkTypeCategory } from '../catalogue/categories';
import { createSearch } from './createSearch';

export function useLinkAppSearch(categories: readonly LinkTypeCategory[]) {
  const [searchTerm, setSearchTerm] = useState('');
  const search = useMemo(() => createSearch(categories), [categories]);
  return { searchTerm, setSearchTerm, searchResults: search(searchTerm) };
}
