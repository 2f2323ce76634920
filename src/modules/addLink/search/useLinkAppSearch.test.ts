/*
 * Renders the search hook anew for each row and compares the ids it returns, in order, over the
 * core links plus one extra category.
 */
import { renderHook } from '@testing-library/react-native';
import type { LinkTypeCategory } from '../catalogue/categories';
import { CORE_LINKS } from '../catalogue/coreLinks';
import { useLinkAppSearch } from './useLinkAppSearch';

/**
 * "giveaway" occurs in neither Gleam's title nor its description, so that row passes through the
 * search terms alone. The second item is a group, and its exact title must still find nothing.
 */
const more: LinkTypeCategory = {
  category: { categoryId: 'more', title: 'More', description: '' },
  linkTypes: [
    { linkTypeId: 'gleam', title: 'Gleam', description: '', searchTerms: ['giveaway'], linkType: 'EXTENSION' },
    { linkTypeId: 'social', title: 'Social profiles', description: '', searchTerms: [], isGroup: true },
  ],
};
const categories = [...CORE_LINKS, more];

test.each([
  ['Tip Jar ', ['tip-jar']],
  ['documant', ['document']],
  ['shopify', ['store']],
  ['giveaway', ['gleam']],
  ['Grow your following', ['contact-form', 'contact-details']],
  ['Social profiles', []],
  [' ', []],
])('"%s" finds %j', async (term, ids) => {
  const { result } = await renderHook(() => useLinkAppSearch(categories, term));
  expect(result.current.map(({ linkTypeId }) => linkTypeId)).toEqual(ids);
});
