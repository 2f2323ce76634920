import type { LoadState } from '@/modules/common';
import type { AnalyticsRange } from '../range/analyticsRange';
import type { ChartType } from '../shared/ChartType';

export type PanelRequest = LoadState & { chartType: ChartType };

/** The props of a chart's panel, by the type of its query. */
export type PanelProps<Query extends { getAccountAnalytics: unknown }> = {
  /** Undefined until it is loaded. */
  analytics?: NonNullable<Query['getAccountAnalytics']>;
  range: AnalyticsRange;
  /** For `PanelFrame`. */
  request: PanelRequest;
};
