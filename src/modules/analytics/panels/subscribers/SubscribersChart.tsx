/*
 * Turns the analytics response into a card of totals and a card with a dated chart, inside a frame
 * that receives the request state and the settings notice. The range determines the view, and view
 * and filter determine the chart's groups. The filter buttons set the local state from which the
 * groups are computed again.
 */
import { useMemo, useState } from 'react';
import type { GetSubscribersAnalyticsQuery } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { AnalyticsOverview } from '../../chartKit/AnalyticsOverview';
import { chartViewOf } from '../../chartKit/chartViews';
import { DatedChart } from '../../chartKit/DatedChart';
import { InlineButtons } from '../../chartKit/InlineButtons';
import { SubscribersFilterType } from '../../shared/charts';
import { Card } from '../Card';
import { PanelFrame } from '../PanelFrame';
import type { PanelProps } from '../PanelProps';
import { EnableSubscriptionAlert } from './EnableSubscriptionAlert';
import { subscribersGroups } from './subscribersGroups';
import { subscribersTiles } from './subscribersTiles';

/** Subscribers and the notifications sent to them. The filter changes the chart, not the totals. */
export function SubscribersChart({ analytics, range, request }: PanelProps<GetSubscribersAnalyticsQuery>) {
  const { t } = useTranslation();
  const [filter, setFilter] = useState<SubscribersFilterType>(SubscribersFilterType.ALL);
  const subscribers = analytics?.subscribersAnalytics;
  const view = chartViewOf(range);
  const groups = useMemo(
    () => (subscribers ? subscribersGroups(subscribers, filter, view, t) : []),
    [subscribers, filter, view, t],
  );
  // The filter's value is also the last part of its translation key, so a new filter needs a text
  // of that name.
  const filters = Object.values(SubscribersFilterType).map((key) => ({
    key,
    label: t(`Analytics:ViewType.subscribers.${key}`),
  }));
  // Emptiness goes by the total of all subscribers, where a missing total and 0 count alike. A
  // filter without data therefore leaves the cards and its buttons in place, so another filter can
  // still be chosen.
  return (
    <PanelFrame request={request} isEmpty={!subscribers?.total?.subscribers} notice={<EnableSubscriptionAlert />}>
      <Card>
        <AnalyticsOverview data={subscribersTiles(subscribers?.total, t)} />
      </Card>
      <Card>
        <DatedChart
          groups={groups}
          label={t('Analytics:listConfig.subscribers.title')}
          inlineButtons={<InlineButtons views={filters} activeView={filter} onChange={setFilter} />}
          emptyType="subscribers"
        />
      </Card>
    </PanelFrame>
  );
}
