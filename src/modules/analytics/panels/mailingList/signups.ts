/*
 * Prepares sign-ups for the bar chart: signupViews tells which views suit a range, and
 * signupGroups sums one channel's days for the chosen view. The result is a single group with a
 * single series.
 */
import type { GetAccountSignupsAnalyticsQuery } from '@/api/generated/types';
import type { Lookup } from '@/i18n/translate';
import { Colors } from '@/theme/Colors';
import { BarChartView, chartViewOf } from '../../chartKit/chartViews';
import { groupByRange } from '../../chartKit/groupByRange';
import { pointsOf, type ChartGroups } from '../../chartKit/series';
import type { AnalyticsRange } from '../../range/analyticsRange';

type Signups = NonNullable<GetAccountSignupsAnalyticsQuery['getAccountAnalytics']>['signups'];

/** How visitors signed up. */
export const MailingListDataType = { EMAIL: 'email', SMS: 'sms' } as const;
export type MailingListDataType = (typeof MailingListDataType)[keyof typeof MailingListDataType];

/**
 * The order matters: signupViews keeps everything up to the longest view that suits the range. If
 * that is the week, at index 1, slice(0, 2) leaves day and week.
 */
const allViews = Object.values(BarChartView);

/** A range has weeks once it is longer than one, and likewise months. */
export const signupViews = (range: AnalyticsRange): BarChartView[] =>
  allViews.slice(0, allViews.indexOf(chartViewOf(range)) + 1);

export function signupGroups(
  signups: Signups | undefined,
  channel: MailingListDataType,
  view: BarChartView,
  t: Lookup['t'],
): ChartGroups {
  // Before the response arrives, this is undefined, which pointsOf accepts.
  const days = channel === MailingListDataType.EMAIL ? signups?.emailSignups : signups?.smsSignups;
  const points = groupByRange(
    pointsOf(days, ({ total }) => total),
    view,
  );
  return [{ type: 'bar', series: [{ label: t('Analytics:maillingList.signUps'), color: Colors.Orange, points }] }];
}
