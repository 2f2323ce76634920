/** @jest-environment ./tools/jest/zonedEnvironment.js */
import { dateRange, defaultDateRange, getDateRange, getRange, numberOfDaysInRange } from './analyticsRange';

/**
 * Only tells the compiler about the function. It must exist as a global at run time, which is the
 * job of the Jest environment named at the top.
 */
declare const setTimezone: (zone: string) => void;

/**
 * Freezes the clock that `new Date()`, `Date.now()` and `dayjs()` read, so "today" is the same for
 * a whole test.
 */
const setNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });

// From 9 to 11 March, New York has only 47 hours between the midnights. Dividing local times by 24
// hours would give less than 2 days.
test.each([
  ['America/New_York', '2024-03-01', '2024-03-28', 27],
  ['America/New_York', '2024-03-09', '2024-03-11', 2], // the clocks go forward
  ['America/New_York', '2024-03-10', '2024-11-04', 239], // and back
  ['Pacific/Auckland', '2024-04-06', '2024-04-08', 2], // they go back
  ['UTC', '2024-02-29', '2024-02-29', 0],
])('in %s, %s to %s keeps its days and counts %s', (zone, start, end, count) => {
  setTimezone(zone);
  // Times close to midnight fall on another UTC day: 23:55 in New York is already tomorrow there,
  // 00:05 in Auckland still yesterday. The later time comes second, so that a range of one day
  // stays in order.
  for (const [early, late] of [
    ['00:05', '23:55'],
    ['23:55', '23:56'],
  ]) {
    // A date and time without an offset is parsed as local, so the zone has to be set before this.
    const range = [new Date(`${start}T${early}`), new Date(`${end}T${late}`)] as const;
    expect(getDateRange(range)).toEqual({ start, end });
    expect(numberOfDaysInRange(range)).toBe(count);
  }
});

test.each([
  ['America/New_York', { start: '2024-03-21', end: '2024-03-27' }, { start: '2024-02-28', end: '2024-03-27' }],
  ['Pacific/Auckland', { start: '2024-03-22', end: '2024-03-28' }, { start: '2024-02-29', end: '2024-03-28' }],
])('the default range and the presets end today in %s', (zone, week, month) => {
  setTimezone(zone);
  // At this moment it is 22:30 on 27 March in New York and 15:30 on 28 March in Auckland, hence
  // the different days above.
  setNow('2024-03-28T02:30:00Z');
  expect(getDateRange(defaultDateRange())).toEqual(week);
  expect(getDateRange(dateRange.WEEK)).toEqual(week);
  expect(getDateRange(dateRange.MONTH)).toEqual(month);
  expect(numberOfDaysInRange(dateRange.MONTH)).toBe(28);
});

// The 90 days win over the year when both gates are open. An account created today has age 0, and
// max(0 + 1, 6) gives 6. At ten days it gets 11, and at 90 the age is no longer below the span,
// which then applies.
test.each([
  ['with both gates', { days90: true, year: true }, '2020-01-01T00:00:00Z', 90],
  ['with the 90 days', { days90: true, year: false }, '2020-01-01T00:00:00Z', 90],
  ['with the year', { days90: false, year: true }, '2020-01-01T00:00:00Z', 365],
  ['without a gate', { days90: false, year: false }, '2020-01-01T00:00:00Z', 28],
  ['without a creation time', { days90: true, year: true }, null, 90],
  ['of an account created today', { days90: true, year: true }, '2024-03-28T08:00:00Z', 6],
  ['of an account ten days old', { days90: true, year: true }, '2024-03-18T08:00:00Z', 11],
  ['of an account as old as the span', { days90: true, year: true }, '2023-12-29T08:00:00Z', 90],
])('the longest range %s', (_, { days90, year }, createdAt, maxRange) => {
  setNow('2024-03-28T12:00:00Z');
  expect(getRange({ createdAt, showDateRange90Days: days90, showDateRangeYear: year })).toEqual({ maxRange });
});
