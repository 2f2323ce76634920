import type { TextKey } from '@/i18n/TextKey';
import { numberOfDaysInRange, ONE_MONTH, ONE_WEEK, type AnalyticsRange } from '../range/analyticsRange';

/** How many days share one bar. */
export const BarChartView = { DAILY: 'day', WEEKLY: 'week', MONTHLY: 'month' } as const;
export type BarChartView = (typeof BarChartView)[keyof typeof BarChartView];

export const barChartViewLabels = {
  day: 'Analytics:ViewType.daily',
  week: 'Analytics:ViewType.weekly',
  month: 'Analytics:ViewType.monthly',
} as const satisfies Record<BarChartView, TextKey>;

/** The view that keeps the bars of a range readable. */
export function chartViewOf(range: AnalyticsRange): BarChartView {
  const days = numberOfDaysInRange(range);
  if (days <= ONE_WEEK) return BarChartView.DAILY;
  return days <= ONE_MONTH ? BarChartView.WEEKLY : BarChartView.MONTHLY;
}
