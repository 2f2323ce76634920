/*
 * Checks the schedule rules as plain functions, without rendering. The date and zone tests compare
 * the exact modifiers to save, where undefined means that there is nothing to save. The last test
 * reads the earliest date that the end input offers.
 */
import { changeScheduleDate, changeScheduleZone, scheduleInputs } from './scheduleRules';

const [paris, london, newYork] = ['Europe/Paris', 'Europe/London', 'America/New_York'];
/**
 * 13:30 UTC is 14:30 in Paris in winter. `later` is one minute after it.
 */
const chosen = '2026-12-21T13:30:00Z';
const inParis = '2026-12-21T14:30:00+01:00';
const later = '2026-12-21T13:31:00.000Z';

test.each([
  ['a first start', 'start', {}, { scheduleStart: inParis, scheduleEnd: null }],
  ['a start before the end', 'start', { scheduleEnd: later }, { scheduleStart: inParis, scheduleEnd: later }],
  ['a start at the end', 'start', { scheduleEnd: chosen }, { scheduleStart: inParis, scheduleEnd: null }],
  ['an end in a zone at UTC', 'end', { scheduleEndTimezone: london }, { scheduleEnd: chosen }],
  ['the stored end', 'end', { scheduleEnd: chosen }, undefined],
] as const)('choosing %s on a device in Paris', (_, bound, schedule, modifiers) => {
  expect(changeScheduleDate(schedule, bound, Date.parse(chosen), paris)).toEqual(modifiers);
});

// The local time stays: 14:30 in Paris becomes 14:30 in New York, six hours later as an instant.
// The skipped 02:30 moves on to 03:30, and the repeated 01:30 takes its first pass, at -04:00.
test.each([
  ['in winter', inParis, newYork, '2026-12-21T14:30:00-05:00'],
  ['in summer', '2027-07-01T12:30:00Z', newYork, '2027-07-01T14:30:00-04:00'],
  ['to a zone at UTC', inParis, london, '2026-12-21T14:30:00+00:00'],
  ['into the hour that the new zone skips', '2027-03-14T02:30:00+01:00', newYork, '2027-03-14T03:30:00-04:00'],
  ['into the hour that it repeats', '2027-11-07T01:30:00+01:00', newYork, '2027-11-07T01:30:00-04:00'],
  ['without a date', null, newYork, ''],
])('a zone change from Paris %s', (_, scheduleEnd, zone, moved) => {
  // The stored zone decides which local time is kept, so Tokyo, the device's zone, must not affect
  // the result.
  const modifiers = changeScheduleZone({ scheduleEnd, scheduleEndTimezone: paris }, 'end', zone, 'Asia/Tokyo');
  expect(modifiers).toEqual({ scheduleEnd: moved, scheduleEndTimezone: zone });
});

test('choosing the zone that is shown saves it only if it was the device’s default', () => {
  expect(changeScheduleZone({ scheduleStartTimezone: paris }, 'start', paris, paris)).toBeUndefined();
  // Here Paris was only the fallback, so choosing it stores it and rewrites the date with its
  // offset.
  expect(changeScheduleZone({ scheduleStart: chosen }, 'start', paris, paris)).toEqual({
    scheduleStart: inParis,
    scheduleStartTimezone: paris,
  });
});

test('the end can’t be chosen before a start that is still to come', () => {
  // Index 1 is the end input.
  const earliestEnd = (now: string) => scheduleInputs({ scheduleStart: chosen }, paris, Date.parse(now))[1]?.minDate;
  expect([earliestEnd('2026-12-01T00:00:00Z'), earliestEnd(later)]).toEqual([Date.parse(chosen), undefined]);
});
