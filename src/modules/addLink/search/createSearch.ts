/*
 * Flattens the categories into one list without groups and indexes it once, so that each later
 * call just runs a term against it. Each record carries its category's texts, which lets "Grow
 * your following" find the items in that category.
 */
import { createFuzzySearch } from '@/core/fuzzySearch';
import type { LinkTypeCategory, LinkTypeItem } from '../catalogue/categories';

export type SearchRecord = LinkTypeItem & { categoryTitle: string; categoryDescription: string };

const options = {
  keys: ['title', 'description', 'categoryTitle', 'categoryDescription', 'searchTerms'],
  threshold: 0.2,
};

/** Indexes the catalogue's addable items. The returned function lists a term's matches, best first. */
export function createSearch(categories: readonly LinkTypeCategory[]): (term: string) => readonly SearchRecord[] {
  const records = categories.flatMap(({ category, linkTypes }) =>
    linkTypes
      .filter(({ isGroup }) => !isGroup)
      .map((item) => ({ ...item, categoryTitle: category.title, categoryDescription: category.description })),
  );
  const search = createFuzzySearch(records, options);
  // A blank term is answered without the index. Other terms are passed on untrimmed, as "Tip Jar "
  // is.
  return (term) => (term.trim() === '' ? [] : search(term));
}
