import Fuse from 'fuse.js';
import { useMemo } from 'react';

type Options = {
  /** The texts to search, such as `details.title`. */
  keys: string[];
  /** 0 forgives no typing error, 1 matches everything. */
  threshold: number;
};

/**
 * The items that match, best first, or all of them without a search term. It forgives typing errors. Keep `items` and
 * `options` stable: new ones rebuild the index.
 */
export function useFuzzySearch<Item>(items: readonly Item[], searchTerm: string, options: Options): readonly Item[] {
  // Otherwise only the first 20 characters of a text could match.
  const index = useMemo(() => new Fuse(items, { ...options, ignoreLocation: true }), [items, options]);
  // Keyboards put a space after a suggested word.
  const term = searchTerm.trim();
  return useMemo(() => (term === '' ? items : index.search(term).map(({ item }) => item)), [items, index, term]);
}
