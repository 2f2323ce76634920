import type { Lookup } from '@/i18n/translate';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import type { OverviewTile } from '../../chartKit/AnalyticsOverview';
import { formatByPattern } from '../../shared/formatByPattern';
import type { SubscribersAnalytics } from './subscribersGroups';

/** The totals of the range, for all subscribers. A total of 0 shows as "N/A". */
export function subscribersTiles(total: SubscribersAnalytics['total'] | undefined, t: Lookup['t']): OverviewTile[] {
  return [
    {
      label: t('Analytics:subscribers.legend.subscribers'),
      color: Colors.Yellow,
      value: formatByPattern(total?.subscribers || undefined),
    },
    {
      label: t('Analytics:subscribers.legend.notificationsSent'),
      color: ThemedColors.iconDefault,
      value: formatByPattern(total?.notificationRecipients || undefined),
    },
    {
      label: t('Analytics:subscribers.legend.notificationsClicked'),
      color: Colors.LightInactive,
      value: formatByPattern(total?.clicks || undefined),
    },
    {
      label: t('Analytics:subscribers.legend.subscriberCtr'),
      color: Colors.PrimaryBlue,
      // Other rates are fractions; this one is a percentage.
      value: formatByPattern(total?.ctr ? total.ctr / 100 : undefined, '0.00%'),
    },
  ];
}
