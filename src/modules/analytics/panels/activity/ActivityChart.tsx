/*
 * Shows the activity of an account as a card of totals above a card with a dated chart. The range
 * decides how many days share a bar, and `activityGroups` builds the chart's series from the
 * overview at that grouping. The totals come straight from the response and aren't summed from the
 * chart's points.
 */
import { useMemo } from 'react';
import type { GetAccountActivityAnalyticsQuery } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { AnalyticsOverview } from '../../chartKit/AnalyticsOverview';
import { barChartViewLabels, chartViewOf } from '../../chartKit/chartViews';
import { DatedChart } from '../../chartKit/DatedChart';
import { formatMetric } from '../../chartKit/formatMetric';
import { InlineButtons } from '../../chartKit/InlineButtons';
import { Card } from '../Card';
import { PanelFrame } from '../PanelFrame';
import type { PanelProps } from '../PanelProps';
import { activityGroups } from './activityGroups';

/** Views, clicks, click-through rate and notifications. */
export function ActivityChart({ analytics, range, request }: PanelProps<GetAccountActivityAnalyticsQuery>) {
  const { t } = useTranslation();
  const overview = analytics?.overview;
  // Follows from the range alone: up to a week gives daily bars, up to a month weekly ones, and
  // anything longer monthly ones. The single inline button below just names this view.
  const view = chartViewOf(range);
  // `activityGroups` builds new arrays on every call, so the memo keeps the chart's input stable
  // between renders. It can't be called without an overview, whose time series it destructures.
  const groups = useMemo(() => (overview ? activityGroups(overview, view, t) : []), [overview, view, t]);
  const tiles = [
    {
      label: t('Analytics:activity.overview.views'),
      color: ThemedColors.success,
      value: formatMetric(overview?.totalViews),
    },
    {
      label: t('Analytics:activity.overview.clicks'),
      color: Colors.LightPrimary,
      value: formatMetric(overview?.totalClicks),
    },
    {
      label: t('Analytics:activity.overview.ctrAvg'),
      color: Colors.LightBlue,
      value: formatMetric(overview?.clickThroughRate, '0.[00]%'),
    },
  ];
  // Missing, null and 0 views all count as empty.
  return (
    <PanelFrame request={request} isEmpty={!overview?.totalViews}>
      <Card>
        <AnalyticsOverview data={tiles} />
      </Card>
      <Card>
        <DatedChart
          groups={groups}
          label={t('Analytics:listConfig.activity.title')}
          inlineButtons={
            <InlineButtons views={[{ key: view, label: t(barChartViewLabels[view]) }]} activeView={view} />
          }
          emptyType="activity"
        />
      </Card>
    </PanelFrame>
  );
}
