/** Charts of the analytics tab. */
export type ChartType =
  | 'activity'
  | 'top-links'
  | 'subscribers'
  | 'top-locations'
  | 'top-referrers'
  | 'device-analytics'
  | 'social-icons'
  | 'mailing-list-integrations';

/**
 * The range is a pair of dates here, so a preset of `dateRange` can't be stored in it.
 */
export type AnalyticsState = { range: [start: Date, end: Date]; activeChart: ChartType };
