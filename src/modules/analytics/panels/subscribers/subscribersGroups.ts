/*
 * Converts the subscribers part of the analytics into two chart groups: bars for subscribers and
 * clicks, and a fill-bar for sent notifications. The filter selects one list of days, each measure
 * is read from it as points, and `groupByRange` merges the points into the spans of the view.
 */
import type { GetSubscribersAnalyticsQuery } from '@/api/generated/types';
import type { Lookup } from '@/i18n/translate';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import type { BarChartView } from '../../chartKit/chartViews';
import { groupByRange, takeLastDay } from '../../chartKit/groupByRange';
import { pointsOf, type ChartGroups } from '../../chartKit/series';
import type { SubscribersFilterType } from '../../shared/charts';

/**
 * Null and undefined are stripped at both levels, so a caller has to check for a missing answer
 * first.
 */
export type SubscribersAnalytics = NonNullable<
  NonNullable<GetSubscribersAnalyticsQuery['getAccountAnalytics']>['subscribersAnalytics']
>;

/**
 * `satisfies` makes the compiler reject a filter without an entry, or a list that the response
 * doesn't have.
 */
const daysOf = {
  all: 'subscribers',
  email: 'emailSubscribers',
  phone: 'smsSubscribers',
} as const satisfies Record<SubscribersFilterType, keyof SubscribersAnalytics>;

/** How many subscribers there were, how often they opened a notification, and when notifications were sent. */
export function subscribersGroups(
  analytics: SubscribersAnalytics,
  filter: SubscribersFilterType,
  view: BarChartView,
  t: Lookup['t'],
): ChartGroups {
  const days = analytics[daysOf[filter]];
  // A level, not an amount per day, hence `takeLastDay` below: 12 and 15 on two days of March make
  // 15 for the month, not 27. Clicks are added up instead.
  const subscribers = pointsOf(days, (day) => day.subscribersTotal);
  const clicks = pointsOf(days, (day) => day.subscribersClicks);
  // A day without a list counts as 0. Spans that are still 0 are dropped after the grouping, so
  // this series has points only where something was sent.
  const sent = pointsOf(days, (day) => day.notifications?.length ?? 0);
  return [
    {
      type: 'bar',
      series: [
        {
          label: t('Analytics:subscribers.legend.subscribers'),
          color: Colors.Yellow,
          points: groupByRange(subscribers, view, takeLastDay),
        },
        {
          label: t('Analytics:subscribers.legend.notificationsClicked'),
          color: Colors.LightInactive,
          points: groupByRange(clicks, view),
        },
      ],
    },
    {
      type: 'fill-bar',
      series: [
        {
          label: t('Analytics:subscribers.legend.notificationsSent'),
          color: ThemedColors.iconDefault,
          points: groupByRange(sent, view).filter(({ count }) => count > 0),
        },
      ],
    },
  ];
}
