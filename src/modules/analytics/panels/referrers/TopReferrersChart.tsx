/*
 * Hands the response's referrers to the shared panel of pie and list. It passes a pie of the views
 * and one of the clicks, so the panel offers pills to choose between them.
 */
import type { GetAccountReferrersAnalyticsQuery } from '@/api/generated/types';
import type { PanelProps } from '../PanelProps';
import { PieChartAnalytics } from '../shares/PieChartAnalytics';
import { referrerPie, referrerRows } from './referrerShares';

/** The sites from which visitors come. */
export function TopReferrersChart({ analytics, request }: PanelProps<GetAccountReferrersAnalyticsQuery>) {
  const referrers = analytics?.referrers?.referrers ?? [];
  return (
    <PieChartAnalytics
      request={request}
      isEmpty={referrers.length === 0}
      pieLabel="chart"
      pies={{ views: referrerPie(referrers, 'views'), clicks: referrerPie(referrers, 'clicks') }}
      rows={referrerRows(referrers)}
    />
  );
}
