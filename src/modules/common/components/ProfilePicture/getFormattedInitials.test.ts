/*
 * Pins the edge cases, such as 'ß', which uppercases to 'SS' and so fills both places by itself.
 */
import { getFormattedInitials } from './getFormattedInitials';

test.each([
  ['Green Shop', 'GS'],
  ['@greenshop', 'G'],
  ['@@green', '@'],
  ['one two three', 'OT'],
  [' leading  blanks', 'LB'],
  ['ßeta Corvessa', 'SS'],
  ['🌿 Garden', '🌿G'],
  ['   ', ''],
])('the initials of "%s" are "%s"', (text, initials) => {
  expect(getFormattedInitials(text)).toBe(initials);
});
