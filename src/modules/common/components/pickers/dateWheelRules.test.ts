/*
 * Checks how a changed wheel becomes a new timestamp, around London's clock changes and at the
 * range's end, and which days are offered.
 */
import { daysOf, applyWheelChange } from './dateWheelRules';

/**
 * The Z makes the text UTC, so the same helper writes both real timestamps and wall-clock
 * midnights.
 */
const at = (text: string) => Date.parse(`${text}Z`);
const year = { earliest: at('2027-01-01T00:00'), latest: at('2028-01-01T00:00') };

/** London's clocks go forward on 28 March 2027 at 1 and back on 31 October at 2. */
it.each([
  [
    'keeps the time when the day moves into summer',
    '2027-03-20T09:30',
    { day: at('2027-04-02T00:00') },
    '2027-04-02T08:30',
  ],
  ['steps over an hour that is skipped', '2027-03-28T00:15', { hour: 1 }, '2027-03-28T01:15'],
  ['stays in the second occurrence of a repeated hour', '2027-10-31T01:10', { minute: 40 }, '2027-10-31T01:40'],
  ['clamps to the end of the range', '2027-12-31T23:30', { day: at('2028-01-01T00:00') }, '2028-01-01T00:00'],
])('%s', (_rule, before, change, after) => {
  expect(applyWheelChange(at(before), change, 'Europe/London', year)).toBe(at(after));
});

// Tokyo is nine hours ahead, so 20:00 on 1 June is already 05:00 on 2 June there.
it('lists the days in the given time zone', () => {
  const range = { earliest: at('2027-06-01T20:00'), latest: at('2027-06-03T10:00') };
  expect(daysOf(range, 'Asia/Tokyo')).toEqual([at('2027-06-02T00:00'), at('2027-06-03T00:00')]);
});
