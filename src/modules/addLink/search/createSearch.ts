import Fuse from 'fuse.js';
import type { LinkTypeCategory, LinkTypeItem } from '../catalogue/categories';

export type SearchRecord = LinkTypeItem & { categoryTitle: string; categoryDescription: string };

const options = {
  keys: ['title', 'description', 'categoryTitle', 'categoryDescription', 'searchTerms'],
  threshold: 0.2,
  // Otherwise only the first 20 characters of a description could match.
  ignoreLocation: true,
};

/** Indexes the catalogue's addable items. The returned function lists a term's matches, best first. */
export function createSearch(categories: readonly LinkTypeCategory[]): (term: string) => SearchRecord[] {
  const records = categories.flatMap(({ category, linkTypes }) =>
    linkTypes
      .filter(({ isGroup }) => !isGroup)
      .map((item) => ({ ...item, categoryTitle: category.title, categoryDescription: category.description })),
  );
  const index = new Fuse(records, options);
  // Keyboards put a space after a suggested word.
  return (term) => (term.trim() === '' ? [] : index.search(term.trim()).map(({ item }) => item));
}
