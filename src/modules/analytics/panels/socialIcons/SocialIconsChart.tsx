/*
 * Hands the response's social icons to the shared panel of pie and list. It passes a pie of the
 * clicks alone, so there are no pills for the metric, and the list adds the click-through rate.
 */
import type { GetAccountSocialIconsAnalyticsQuery } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { PanelProps } from '../PanelProps';
import { PieChartAnalytics } from '../shares/PieChartAnalytics';
import { socialIconPie, socialIconRows } from './socialIconShares';

/** Clicks on the page's social icons by platform. */
export function SocialIconsChart({ analytics, request }: PanelProps<GetAccountSocialIconsAnalyticsQuery>) {
  const { t } = useTranslation();
  const socialIcons = analytics?.socials?.socials ?? [];
  return (
    <PieChartAnalytics
      request={request}
      isEmpty={socialIcons.length === 0}
      pies={{ clicks: socialIconPie(socialIcons) }}
      rows={socialIconRows(socialIcons, t)}
    />
  );
}
