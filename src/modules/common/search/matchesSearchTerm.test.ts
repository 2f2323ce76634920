/*
 * Runs both matchers on the same inputs. A blank term is trimmed to an empty string, which every
 * text includes, so it matches.
 */
import { matchesHandle, matchesSearchTerm } from './matchesSearchTerm';

test.each([
  ['Instagram', 'INSTA ', true, true],
  ['Instagram', ' ', true, true],
  ['Instagram', 'instagrm', false, false],
  ['Instagram', '@insta ', false, true],
])('"%s" and the term "%s": %s, as a handle: %s', (text, searchTerm, isMatch, isHandleMatch) => {
  expect([matchesSearchTerm(text, searchTerm), matchesHandle(text, searchTerm)]).toEqual([isMatch, isHandleMatch]);
});
