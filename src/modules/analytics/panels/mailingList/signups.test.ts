/*
 * Pins the lengths at which weeks and months join the offered views: 8 and 29 days.
 */
import dayjs from 'dayjs';
import { signupViews } from './signups';

test.each([
  [0, ['day']],
  [7, ['day']],
  [8, ['day', 'week']],
  [28, ['day', 'week']],
  [29, ['day', 'week', 'month']],
])('a range whose ends are %d days apart offers %j', (days, views) => {
  expect(signupViews([dayjs().subtract(days, 'day').toDate(), new Date()])).toEqual(views);
});
