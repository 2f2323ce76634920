/*
 * Searches the catalogue by the current term. The records, flattened from the categories with
 * groups left out, are memoised so that typing doesn't rebuild them; a new categories array does.
 */
import { useMemo } from 'react';
import { useFuzzySearch } from '@/modules/common';
import type { LinkTypeCategory, LinkTypeItem } from '../catalogue/categories';

/**
 * The keys must name fields of the records built below. With this threshold the misspelt
 * "documant" still finds Document.
 */
const options = {
  keys: ['title', 'description', 'categoryTitle', 'categoryDescription', 'searchTerms'],
  threshold: 0.2,
};

/** The catalogue's addable items that match, best first. None without a search term. */
export function useLinkAppSearch(categories: readonly LinkTypeCategory[], searchTerm: string): readonly LinkTypeItem[] {
  const records = useMemo(
    () =>
      categories.flatMap(({ category, linkTypes }) =>
        linkTypes
          .filter(({ isGroup }) => !isGroup)
          .map((item) => ({ ...item, categoryTitle: category.title, categoryDescription: category.description })),
      ),
    [categories],
  );
  // Hooks must run on each render, so a blank term is handled after this call and not by an early
  // return.
  const found = useFuzzySearch(records, searchTerm, options);
  return searchTerm.trim() === '' ? [] : found;
}
