/*
 * Checks the search built by createSearch on the core links plus one extra category. One search
 * function serves all rows, so the cases also show that a call doesn't depend on the one before.
 */
import type { LinkTypeCategory } from '../catalogue/categories';
import { CORE_LINKS } from '../catalogue/coreLinks';
import { createSearch } from './createSearch';

const more: LinkTypeCategory = {
  category: { categoryId: 'more', title: 'More', description: '' },
  linkTypes: [
    { linkTypeId: 'gleam', title: 'Gleam', description: '', searchTerms: ['giveaway'], linkType: 'EXTENSION' },
    { linkTypeId: 'social', title: 'Social profiles', description: '', searchTerms: [], isGroup: true },
  ],
};
const search = createSearch([...CORE_LINKS, more]);

// Ids are compared in order and in full, so an additional match fails a row too. The category
// title has to find both of its items, while a group's own title finds nothing.
test.each([
  ['Tip Jar ', ['tip-jar']],
  ['documant', ['document']],
  ['shopify', ['store']],
  ['giveaway', ['gleam']],
  ['Grow your following', ['contact-form', 'contact-details']],
  ['Social profiles', []],
  [' ', []],
])('"%s" finds %j', (term, ids) => {
  expect(search(term).map(({ linkTypeId }) => linkTypeId)).toEqual(ids);
});
