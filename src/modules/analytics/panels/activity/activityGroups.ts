/*
 * Turns the daily time series into the chart's groups. Each metric is read from the same days and
 * grouped by the view; for weeks and months the rate is then computed from the summed views and
 * clicks. The order of the groups matters twice, for what covers what in the chart and for the
 * order of the legend.
 */
import type { GetAccountActivityAnalyticsQuery } from '@/api/generated/types';
import type { Lookup } from '@/i18n/translate';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import type { BarChartView } from '../../chartKit/chartViews';
import { groupByRange } from '../../chartKit/groupByRange';
import { pointsOf, type ChartColor, type ChartGroups, type ChartSeries, type DatedCount } from '../../chartKit/series';
import { getPercent } from '../../shared/getPercent';

type ActivityOverview = NonNullable<NonNullable<GetAccountActivityAnalyticsQuery['getAccountAnalytics']>['overview']>;
type Day = NonNullable<ActivityOverview['timeseries']>[number];

/** Total views and clicks, with the unique ones in front of them, the click-through rate and the notifications. */
export function activityGroups({ timeseries }: ActivityOverview, view: BarChartView, t: Lookup['t']): ChartGroups {
  // A missing count becomes 0 instead of dropping its day, so every metric has the same dates in
  // the same order. `ratesOf` relies on this when it pairs views and clicks by index.
  const countOf = (count: (day: Day) => number | null) => groupByRange(pointsOf(timeseries, count), view);
  const views = countOf((day) => day.totalViews);
  const clicks = countOf((day) => day.totalClicks);
  // Daily points keep the rate from the response. In longer groups, `groupByRange` would add the
  // rates up: two days at 0.5 would make 1.
  const rates = view === 'day' ? countOf((day) => day.clickThroughRate) : ratesOf(views, clicks);
  // Filtered after the grouping, so a week is judged by its sum: days with 2 and 1 leave one
  // marker of 3, and a week without notifications has none.
  const notifications = countOf((day) => day.notifications).filter(({ count }) => count > 0);

  // Counts are shortened in the legend unless another format is given. The name is a union, so
  // each label's translation key is checked.
  const series = (
    name: 'totalViews' | 'totalClicks' | 'uniqueViews' | 'uniqueClicks' | 'clickThroughRate' | 'notificationsSent',
    color: ChartColor,
    points: readonly DatedCount[],
    format: ChartSeries['format'] = 'short',
  ): ChartSeries => ({ label: t(`Analytics:activity.legend.${name}`), color, points, format });

  // The unique counts must follow the totals, because a later bar group is drawn over an earlier
  // one. Both groups have views first and clicks second, so each unique bar covers its own total.
  return [
    {
      type: 'bar',
      series: [series('totalViews', Colors.LightGreen, views), series('totalClicks', Colors.LightPurple, clicks)],
    },
    {
      type: 'bar',
      series: [
        series(
          'uniqueViews',
          Colors.Green,
          countOf((day) => day.uniqueViews),
        ),
        series(
          'uniqueClicks',
          Colors.Purple,
          countOf((day) => day.uniqueClicks),
        ),
      ],
    },
    {
      type: 'percentage-line',
      series: [series('clickThroughRate', Colors.PrimaryBlue, rates, 'percent')],
    },
    { type: 'fill-bar', series: [series('notificationsSent', ThemedColors.iconDefault, notifications)] },
  ];
}

/** The rates of a week's days don't add up to the week's. */
const ratesOf = (views: readonly DatedCount[], clicks: readonly DatedCount[]): DatedCount[] =>
  views.map(({ date, count }, index) => ({
    date,
    count: getPercent({ numerator: clicks[index]?.count, denominator: count }),
  }));
