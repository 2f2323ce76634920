/*
 * Checks the date helpers against fixed instants and named time zones, so the expected strings
 * don't depend on the machine's own zone.
 */
import { convertToDisplayDateWithTimezone } from '@/modules/common';
import { dateTimeFormatWritten, formatDateWithoutTimezone, isStartOrEndSet } from './linkDates';

const secondsAt = (text: string) => Date.parse(text) / 1000;

// Missing seconds count as 0, the epoch, which is 01:00 in Berlin. The summer row passes a string
// and gains an hour; 02:00 UTC is 21:00 the day before in New York.
test.each([
  ['nothing', undefined, 'Europe/Berlin', '1970-01-01T01:00:00'],
  ['winter', secondsAt('2024-01-05T12:00:00Z'), 'Europe/London', '2024-01-05T12:00:00'],
  ['summer', String(secondsAt('2024-07-05T12:00:00Z')), 'Europe/London', '2024-07-05T13:00:00'],
  ['the day before', secondsAt('2024-01-05T02:00:00Z'), 'America/New_York', '2024-01-04T21:00:00'],
])('formats the local time for %s', (_, seconds, zone, shown) => {
  expect(formatDateWithoutTimezone(seconds, zone)).toBe(shown);
});

test('a formatted redirect end parses back to the same instant', () => {
  const end = Date.parse('2024-03-05T13:30:00Z');
  const written = convertToDisplayDateWithTimezone(end, 'Europe/Berlin', dateTimeFormatWritten);
  expect(written).toBe('Tue Mar 05 2024 14:30:00 GMT+0100');
  expect(Date.parse(written)).toBe(end);
});

const [past, future] = ['2001-01-01T00:00:00+01:00', '2999-01-01T00:00:00Z'];

// A non-empty end decides alone, whatever the start. 'soon' parses to NaN, which no time is less
// than, hence false.
test.each([
  [null, null, false],
  [past, '', true],
  [future, null, true],
  [past, past, false],
  [null, future, true],
  [past, 'soon', false],
])('a schedule from %s to %s is set up: %s', (start, end, expected) => {
  expect(isStartOrEndSet(start, end)).toBe(expected);
});
