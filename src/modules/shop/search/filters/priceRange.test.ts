/*
 * Table tests for the price helpers: the conversion between stored cents and a range in dollars,
 * its text, and the correction of crossed ends.
 */
import { describePrices, fromFilters, makeRoom, toFilters, type PriceRange } from './priceRange';

// Two zeros mean no filter and yield no text. Each pair also has to survive the way through
// fromFilters and back unchanged.
test.each([
  [0, 0, undefined],
  [10_000, 50_000, '$100-500'],
  [10_000, 0, '$100+'],
  [0, 50_000, 'Up to $500'],
  [1250, 100_000, '$12.5-1k'],
])('prices from %s to %s show as %s, and stay the same if they are confirmed', (minPrice, maxPrice, text) => {
  expect(describePrices({ minPrice, maxPrice })).toBe(text);
  expect(toFilters(fromFilters({ minPrice, maxPrice }))).toEqual({ minPrice, maxPrice });
});

// The full slider, 0 to 1000, becomes 0 and 0, whereas a maximum of 1000 without a low end stays
// 100000 cents. The last row is capped at 2 ** 31 - 1.
test.each<[PriceRange, minPrice: number, maxPrice: number]>([
  [{ low: 0, high: 1000 }, 0, 0],
  [{ low: 0, high: 500 }, 0, 50_000],
  [{ high: 1000 }, 0, 100_000],
  [{ low: 300, high: 1000 }, 30_000, 100_000],
  [{ low: 19.99 }, 1999, 0],
  [{ high: 99_999_999_999 }, 0, 2_147_483_647],
])('%j is stored as %s to %s', (range, minPrice, maxPrice) => expect(toFilters(range)).toEqual({ minPrice, maxPrice }));

// The typed end stays and the other moves 100 away from it, but not below 0: a high of 50 gives a
// low of 0, not -50.
test.each<[PriceRange, typed: 'low' | 'high', PriceRange]>([
  [{ low: 700, high: 500 }, 'low', { low: 700, high: 800 }],
  [{ low: 300, high: 200 }, 'high', { low: 100, high: 200 }],
  [{ low: 300, high: 50 }, 'high', { low: 0, high: 50 }],
  [{ low: 300, high: 400 }, 'low', { low: 300, high: 400 }],
  [{ high: 500 }, 'low', { high: 500 }],
  [{ low: 300 }, 'high', { low: 300 }],
])('of %j, the %s end has been typed: %j', (range, typed, expected) =>
  expect(makeRoom(range, typed)).toEqual(expected),
);
