/*
 * Checks how days of analytics become the three series of the subscribers chart. Each case runs
 * the same fixture through `subscribersGroups` and `consolidateChartGroups`, reduces the series to
 * maps from date to count, and compares them in the order subscribers, clicks, notifications sent.
 */
import { english } from '@/i18n/texts/english';
import { createLookup } from '@/i18n/translate';
import { consolidateChartGroups } from '../../chartKit/series';
import { subscribersGroups, type SubscribersAnalytics } from './subscribersGroups';

const { t } = createLookup(english);

/**
 * Only the number of notifications is counted, so `sent` copies of the same one will do.
 */
const day = (date: string, subscribersTotal: number, subscribersClicks: number, sent = 0) => ({
  __typename: 'SubscribersPoint' as const,
  date,
  subscribersTotal,
  subscribersClicks,
  notifications: Array.from({ length: sent }, () => ({
    __typename: 'SubscribersNotification' as const,
    title: 'New mugs',
  })),
});

// Two weeks in two months: 2024-02-25 and 2024-03-03 are Sundays.
const analytics: SubscribersAnalytics = {
  __typename: 'SubscribersAnalytics',
  interval: null,
  total: null,
  subscribers: [day('2024-02-28', 10, 1, 2), day('2024-03-01', 12, 3, 1), day('2024-03-03', 15, 5)],
  emailSubscribers: [day('2024-03-01', 9, 2, 1)],
  smsSubscribers: null,
};

type Case = [filter: 'all' | 'email' | 'phone', view: 'day' | 'week' | 'month', ...series: Record<string, number>[]];

// By week, 28 February and 1 March both belong to 2024-02-25: subscribers take the later 12,
// clicks add up to 1 + 3 = 4 and notifications to 2 + 1 = 3. The phone list is null and still has
// to give three series, all empty.
test.each<Case>([
  [
    'all',
    'day',
    { '2024-02-28': 10, '2024-03-01': 12, '2024-03-03': 15 },
    { '2024-02-28': 1, '2024-03-01': 3, '2024-03-03': 5 },
    { '2024-02-28': 2, '2024-03-01': 1 },
  ],
  ['all', 'week', { '2024-02-25': 12, '2024-03-03': 15 }, { '2024-02-25': 4, '2024-03-03': 5 }, { '2024-02-25': 3 }],
  [
    'all',
    'month',
    { '2024-02-01': 10, '2024-03-01': 15 },
    { '2024-02-01': 1, '2024-03-01': 8 },
    { '2024-02-01': 2, '2024-03-01': 1 },
  ],
  ['email', 'day', { '2024-03-01': 9 }, { '2024-03-01': 2 }, { '2024-03-01': 1 }],
  ['phone', 'week', {}, {}, {}],
])(
  '%s by %s: subscribers of the last day, summed clicks, and only dates with notifications',
  (filter, view, ...series) => {
    const shown = consolidateChartGroups(subscribersGroups(analytics, filter, view, t));
    expect(shown.map(({ points }) => Object.fromEntries(points.map(({ date, count }) => [date, count])))).toEqual(
      series,
    );
  },
);
