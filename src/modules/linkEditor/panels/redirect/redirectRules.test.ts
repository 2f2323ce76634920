/*
 * Checks that redirect ends are worked out in local time, both for a new redirect and for a change
 * of zone, including days when clocks change.
 */
import { moveRedirectToZone, redirectForOneDay } from './redirectRules';

// In the Paris case the offset goes from +01:00 to +02:00 overnight, so 22:30 to 22:30 is 23
// hours.
test.each([
  ['an ordinary day', '2026-12-21T22:30:15+05:30', 'Asia/Kolkata', 'Tue Dec 22 2026 22:30:15 GMT+0530'],
  ['a day of 23 hours', '2027-03-27T22:30:00+01:00', 'Europe/Paris', 'Sun Mar 28 2027 22:30:00 GMT+0200'],
  ['a day of 25 hours', '2027-10-30T22:30:00+01:00', 'Europe/London', 'Sun Oct 31 2027 22:30:00 GMT+0000'],
])('a new redirect ends at the same local time after %s', (_, now, zone, forwardingEnd) => {
  expect(redirectForOneDay(Date.parse(now), zone)).toEqual({ forwardingEnd, forwardingTimezone: zone });
});

// In the third case, 23:00 GMT is 01:00 the next day in Paris, and that 01:00 is kept.
test.each([
  ['Tue Dec 22 2026 06:00:30 GMT+0100', 'Tue Dec 22 2026 06:00:00 GMT-0500'],
  // Only New York has changed its clocks by then.
  ['Sat Mar 20 2027 06:00:00 GMT+0100', 'Sat Mar 20 2027 06:00:00 GMT-0400'],
  // Not stored in the redirect's own zone.
  ['Thu Jul 01 2027 23:00:00 GMT+0000', 'Fri Jul 02 2027 01:00:00 GMT-0400'],
  ['soon', 'soon'],
])('from Paris to New York, "%s" becomes "%s"', (forwardingEnd, moved) => {
  expect(moveRedirectToZone({ forwardingEnd, forwardingTimezone: 'Europe/Paris' }, 'America/New_York')).toEqual({
    forwardingEnd: moved,
    forwardingTimezone: 'America/New_York',
  });
});
