/*
 * Checks rounding to a step, the scale's limits and the distance between the ends: 349 becomes
 * 300, and 900 stops at 600.
 */
import { moveEnd, type End } from './rangeRules';

const prices = { min: 0, max: 1000, step: 100 };

it.each<[End, number, readonly number[]]>([
  ['low', 349, [300, 700]],
  ['low', -50, [0, 700]],
  ['low', 900, [600, 700]],
  ['high', 100, [200, 300]],
  ['high', 4000, [200, 1000]],
])('moves the %s end towards %d', (end, target, range) => {
  expect(moveEnd([200, 700], end, target, prices)).toEqual(range);
});
