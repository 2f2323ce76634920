/*
 * Builds the four tiles of the totals card, each with a label, a colour and a formatted value. The
 * first three use the labels and colours of the series in `subscribersGroups`, so they double as a
 * legend for the chart and have to change together with it.
 */
import type { Lookup } from '@/i18n/translate';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import type { OverviewTile } from '../../chartKit/AnalyticsOverview';
import { formatMetric } from '../../chartKit/formatMetric';
import type { SubscribersAnalytics } from './subscribersGroups';

/** The totals of the range, for all subscribers. A total of 0 counts as missing. */
export function subscribersTiles(total: SubscribersAnalytics['total'] | undefined, t: Lookup['t']): OverviewTile[] {
  // `|| null` turns undefined and 0 alike into null before formatting. A `ctr` of 2.5 is passed on
  // as 0.025, for the percent pattern.
  return [
    {
      label: t('Analytics:subscribers.legend.subscribers'),
      color: Colors.Yellow,
      value: formatMetric(total?.subscribers || null),
    },
    {
      label: t('Analytics:subscribers.legend.notificationsSent'),
      color: ThemedColors.iconDefault,
      value: formatMetric(total?.notificationRecipients || null),
    },
    {
      label: t('Analytics:subscribers.legend.notificationsClicked'),
      color: Colors.LightInactive,
      value: formatMetric(total?.clicks || null),
    },
    {
      label: t('Analytics:subscribers.legend.subscriberCtr'),
      color: Colors.PrimaryBlue,
      // Other rates are fractions; this one is a percentage.
      value: formatMetric(total?.ctr ? total.ctr / 100 : null, '0.00%'),
    },
  ];
}
