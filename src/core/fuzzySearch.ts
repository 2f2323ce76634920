import Fuse from 'fuse.js';

export type FuzzySearchOptions = {
  /** The texts to search, such as `details.title`. */
  keys: string[];
  /** 0 forgives no typing error, 1 matches everything. */
  threshold: number;
};

/** Indexes items by their texts. The returned function lists a term's matches, best first, or all items without a term. */
export function createFuzzySearch<Item>(
  items: readonly Item[],
  options: FuzzySearchOptions,
): (term: string) => readonly Item[] {
  // Otherwise only the first 20 characters of a text could match.
  const index = new Fuse(items, { ...options, ignoreLocation: true });
  return (text) => {
    // Keyboards put a space after a suggested word.
    const term = text.trim();
    return term === '' ? items : index.search(term).map(({ item }) => item);
  };
}
