/*
 * Checks how the activity series are grouped, by week and by day, reading only the counts of their
 * points.
 */
import { english } from '@/i18n/texts/english';
import { createLookup } from '@/i18n/translate';
import { consolidateChartGroups } from '../../chartKit/series';
import { activityGroups } from './activityGroups';

const { t } = createLookup(english);

/**
 * The fixed rate of 0.5 differs from the clicks per view of each day below, which tells a rate
 * taken from the day from a computed one.
 */
const day = (date: string, totalViews: number, totalClicks: number, notifications = 0) => ({
  __typename: 'ActivityPoint' as const,
  date,
  totalViews,
  totalClicks,
  uniqueViews: null,
  uniqueClicks: null,
  notifications,
  clickThroughRate: 0.5,
});

/**
 * Weeks start on Sunday: 4 and 5 March share one, and 10 March opens the next.
 */
const overview = {
  __typename: 'ActivityAnalytics' as const,
  totalViews: 210,
  totalClicks: 60,
  clickThroughRate: 0.29,
  timeseries: [day('2024-03-04', 10, 10, 2), day('2024-03-05', 90, 10, 1), day('2024-03-10', 110, 40)],
};

const countsIn = (view: 'day' | 'week') =>
  consolidateChartGroups(activityGroups(overview, view, t)).map(({ points }) => points.map(({ count }) => count));

test('weeks add up, but for the rate, which is the clicks of the week per view', () => {
  const [views, clicks, uniqueViews, uniqueClicks, rate, notifications] = countsIn('week');
  expect({ views, clicks, uniqueViews, uniqueClicks, notifications }).toEqual({
    views: [100, 110],
    clicks: [20, 40],
    uniqueViews: [0, 0],
    uniqueClicks: [0, 0],
    notifications: [3],
  });
  // 20 clicks on 100 views give 0.2, where averaging the daily rates would give 0.5.
  expect(rate).toEqual([0.2, 40 / 110]);
});

test('days have the service’s rates, and a marker only where notifications were sent', () => {
  expect(countsIn('day').slice(-2)).toEqual([
    [0.5, 0.5, 0.5],
    [2, 1],
  ]);
});
