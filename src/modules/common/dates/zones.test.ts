/*
 * Checks the conversion between instants and wall-clock times, the display formats built on it,
 * and the order of the zone list. The conversion cases use fixed dates, some of them in the hour
 * that a clock change skips or repeats.
 */
import {
  convertToDisplayDate,
  convertToDisplayDateWithoutTimestamp,
  convertToDisplayDateWithTimezone,
} from './displayDate';
import { timezoneOptions } from './timezoneOptions';
import { instantOfWallClock, wallClockAt } from './zones';

/**
 * Reads the text as UTC, whatever the device's zone. The result can stand for an instant or a
 * `WallClock`, as both are encoded alike.
 */
const at = (text: string) => Date.parse(`${text}Z`);

/** In 2027 New York's clocks go forward on 14 March at 2 and back on 7 November at 2. */
it.each([
  ['in winter', '2027-01-10T09:00', '2027-01-10T14:00'],
  ['in summer', '2027-07-10T09:00', '2027-07-10T13:00'],
  ['an hour that is skipped', '2027-03-14T02:30', '2027-03-14T07:30'],
  ['an hour that comes twice', '2027-11-07T01:30', '2027-11-07T05:30'],
])('converts a wall-clock time to an instant: %s', (_case, wallClock, instant) => {
  // For the skipped 02:30, neither -300 nor -240 minutes fits, so the offset before the change
  // applies: 02:30 plus 5 hours is 07:30 UTC, which New York shows as 03:30.
  expect(instantOfWallClock(at(wallClock), 'America/New_York')).toBe(at(instant));
});

it('picks the first occurrence of a repeated hour in a zone whose winter offset is 0', () => {
  // Both 60 and 0 minutes fit this time. The offset from the day before comes first, which gives
  // 00:30 UTC.
  expect(instantOfWallClock(at('2027-10-31T01:30'), 'Europe/London')).toBe(at('2027-10-31T00:30'));
});

it('keeps the second occurrence of a repeated hour', () => {
  const second = at('2027-11-07T06:10');
  const wallClock = wallClockAt(second, 'America/New_York');
  // 06:10 UTC is 01:10 after the clocks went back. Without the reference the result would be 05:10
  // UTC, an hour earlier.
  expect(instantOfWallClock(wallClock, 'America/New_York', second)).toBe(second);
});

it('formats a date with the offset that applies on that day', () => {
  expect(convertToDisplayDateWithTimezone(at('2027-07-04T12:00'), 'Europe/London')).toBe('04 Jul 2027, 01:00 PM');
  expect(convertToDisplayDateWithTimezone(at('2027-01-04T12:00'), 'Europe/London')).toBe('04 Jan 2027, 12:00 PM');
  expect(convertToDisplayDateWithTimezone(at('2027-01-04T12:00'), 'America/St_Johns', 'HH:mm Z')).toBe('08:30 -03:30');
  expect(convertToDisplayDateWithTimezone('soon', 'Europe/London')).toBe('Invalid Date');
  expect(convertToDisplayDateWithoutTimestamp(at('2027-07-04T23:30'), 'Europe/London')).toBe('05 Jul 2027');
  // The date is built from local parts, so the expected text doesn't depend on the device's zone.
  // The 59 seconds are dropped, not rounded up.
  expect(convertToDisplayDate(new Date(2027, 6, 4, 9, 5, 59))).toBe('2027-07-04 09:05:00');
});

it('lists every zone by offset, then name', () => {
  const options = timezoneOptions();
  // `toSorted` makes a copy. Sorting in place would compare the list with itself.
  const inOrder = options.toSorted((a, b) => a.offsetNumber - b.offsetNumber || (a.value < b.value ? -1 : 1));
  expect(options).toEqual(inOrder);
  expect(options).toContainEqual({
    value: 'Asia/Kathmandu',
    offset: '+05:45',
    label: 'GMT(+05:45) Asia/Kathmandu',
    offsetNumber: 345,
  });
  expect(options.map(({ value }) => value)).toEqual(expect.arrayContaining(['UTC', 'Asia/Calcutta', 'US/Pacific']));
});
