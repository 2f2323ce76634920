import { matchesSearchTerm } from './matchesSearchTerm';

test.each([
  ['Instagram', 'INSTA', true],
  ['Instagram', '@insta ', true],
  ['@expo/ui', '@expo', true],
  ['Instagram', ' ', true],
  ['Instagram', 'instagrm', false],
])('"%s" and the term "%s": %s', (text, searchTerm, expected) => {
  expect(matchesSearchTerm(text, searchTerm)).toBe(expected);
});
