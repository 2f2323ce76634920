/*
 * Runs the analytics formatters over tables of inputs. In each row the arguments come first and
 * the expected result last, and the title is built from both.
 */
import dayjs from 'dayjs';
import { formatByPattern } from './formatByPattern';
import { formatValue } from './formatValue';
import { getPercent } from './getPercent';

type Arguments = Parameters<typeof formatValue>;

// Money is in hundredths: 150,000 is 1,500, a whole amount, so its short form has no decimals and
// rounds to "2k". 1,250,050 is 12,500.5 and keeps two. The kind "toString" must not find the
// method that objects inherit.
test.each<[...Arguments, string]>([
  [1_234, 'count', true, '1.23k'],
  [1_234, 'count', false, '1,234'],
  [150, 'currency', true, '1.50'],
  ['123456', 'currency', false, '1,234.56'],
  [150_000, 'currency', true, '2k'],
  [1_250_050, 'currency', true, '12.50k'],
  [0.1234, 'percent', true, '12%'],
  [0.1234, 'percent', false, '12.34%'],
  ['2026-03-05', 'date', false, 'Mar 05'],
  [dayjs().format('YYYY-MM-DD'), 'date', false, 'Today'],
  [dayjs().startOf('day').valueOf(), 'date', true, 'Today'],
  [null, 'count', false, ''],
  [7, 'toString', false, '7'],
])('%p as %s (short: %p) is formatted as "%s"', (value, kind, abbreviated, text) => {
  expect(formatValue(value, kind, abbreviated)).toBe(text);
});

// An undefined pattern or affix selects the default. Affixes stay around "N/A".
test.each<[...Parameters<typeof formatByPattern>, string]>([
  [1_234, undefined, undefined, '1.23k'],
  [null, '0.[00]%', undefined, '0%'],
  [undefined, '0.00', { suffix: ' sec' }, 'N/A sec'],
  [-1, '0.00', { prefix: 'x' }, 'xN/A'],
  ['3', '0.00', undefined, '3.00'],
  ['', '0.00', undefined, 'N/A'],
  [Number.NaN, undefined, undefined, 'N/A'],
])('%p by %p with %p is formatted as "%s"', (value, pattern, affixes, text) => {
  expect(formatByPattern(value, pattern, affixes)).toBe(text);
});

// Strings are cut to whole numbers, so "7.9" of 10 is 0.7, and "many" counts as 0, which gives 0
// instead of a division by zero.
test.each([
  [3, 0, 0],
  [1, 4, 0.25],
  ['7.9', 10, 0.7],
  [5, 'many', 0],
  [-2, 10, -0.2],
  [null, 4, 0],
])('%p of %p is %d', (numerator, denominator, share) => {
  expect(getPercent({ numerator, denominator })).toBe(share);
});
