import type { NumberPattern } from '@/core/numbers';
import { formatByPattern } from '../shared/formatByPattern';

/** A total for `AnalyticsOverview`: undefined if it is missing or negative. */
export const formatMetric = (
  total: number | null | undefined,
  pattern?: NumberPattern,
  suffix?: string,
): string | undefined =>
  typeof total === 'number' && total >= 0 ? formatByPattern(total, pattern, { suffix }) : undefined;
