/*
 * Writes selections as strings, one letter per `contentId`, to check toggling, places and the
 * changes between two selections.
 */
import { changesBetween, placeIn, toggle, type Selection } from './selection';

const items = (ids: string): Selection => ids.split('').map((contentId) => ({ contentId }));
const idsOf = (selection: Selection) => selection.map(({ contentId }) => contentId).join('');

test.each([
  ['', 'a', 'a'],
  ['ab', 'c', 'abc'],
  ['abc', 'a', 'bc'],
  ['abc', 'aa', 'bca'],
])('with “%s” selected, pressing “%s” selects “%s”', (selected, pressed, expected) => {
  // Presses follow one another: from “abc”, the first “a” leaves “bc”, and the second puts it
  // last, as “bca”.
  const selection = items(pressed).reduce(toggle, items(selected));
  expect(idsOf(selection)).toBe(expected);
  expect([...items(expected), { contentId: 'other' }].map((item) => placeIn(selection, item))).toEqual([
    ...Array.from(expected, (_, index) => index + 1),
    0,
  ]);
});

// The first row only reorders, which counts as no change.
test.each([
  ['abc', 'cab', '', ''],
  ['abc', 'bde', 'ac', 'de'],
  ['ab', '', 'ab', ''],
])('from “%s” to “%s”, “%s” was removed and “%s” added', (before, after, removed, added) => {
  const changes = changesBetween(items(before), items(after));
  expect([idsOf(changes.removed), idsOf(changes.added)]).toEqual([removed, added]);
});
