/*
 * Gives every chart type a component that loads its data and shows it in its panel. The factory at
 * the end pairs a query hook with a panel, runs the query for an account, range and time zone, and
 * reduces the outcome to the analytics and a request state. The map calls the factory while the
 * module loads, above its definition, which works because a function declaration is hoisted.
 */
import type { ComponentType } from 'react';
import {
  useGetAccountActivityAnalyticsQuery,
  useGetAccountDevicesAnalyticsQuery,
  useGetAccountLinkAnalyticsQuery,
  useGetAccountLocationsAnalyticsQuery,
  useGetAccountReferrersAnalyticsQuery,
  useGetAccountSignupsAnalyticsQuery,
  useGetAccountSocialIconsAnalyticsQuery,
  useGetSubscribersAnalyticsQuery,
} from '@/api/generated/operations';
import { ActivityChart } from './panels/activity/ActivityChart';
import { DeviceAnalyticsChart } from './panels/devices/DeviceAnalyticsChart';
import { TopLocationsChart } from './panels/locations/TopLocationsChart';
import { MailingListIntegrationsChart } from './panels/mailingList/MailingListIntegrationsChart';
import type { PanelProps } from './panels/PanelProps';
import { TopReferrersChart } from './panels/referrers/TopReferrersChart';
import { SocialIconsChart } from './panels/socialIcons/SocialIconsChart';
import { SubscribersChart } from './panels/subscribers/SubscribersChart';
import { TopLinksChart } from './panels/topLinks/TopLinksChart';
import { getDateRange, type AnalyticsRange } from './range/analyticsRange';
import type { ChartType } from './shared/ChartType';

type Props = { chartType: ChartType; accountId: number; timezone: string; range: AnalyticsRange };

/**
 * The part of a query hook that the factory relies on. Every query must accept these same
 * variables to be usable here.
 */
type ChartQuery<Query> = (options: {
  variables: { accountId: number; range: { start: string; end: string }; timezone: string };
  notifyOnNetworkStatusChange: boolean;
}) => { data?: Query; error?: unknown; loading: boolean; refetch: () => unknown };

/** Each chart's query and panel. Only the active chart is mounted, so only its query runs. */
export const charts: Record<ChartType, ComponentType<Props>> = {
  activity: chart(useGetAccountActivityAnalyticsQuery, ActivityChart),
  'top-links': chart(useGetAccountLinkAnalyticsQuery, TopLinksChart),
  subscribers: chart(useGetSubscribersAnalyticsQuery, SubscribersChart),
  'top-locations': chart(useGetAccountLocationsAnalyticsQuery, TopLocationsChart),
  'top-referrers': chart(useGetAccountReferrersAnalyticsQuery, TopReferrersChart),
  'device-analytics': chart(useGetAccountDevicesAnalyticsQuery, DeviceAnalyticsChart),
  'social-icons': chart(useGetAccountSocialIconsAnalyticsQuery, SocialIconsChart),
  'mailing-list-integrations': chart(useGetAccountSignupsAnalyticsQuery, MailingListIntegrationsChart),
};

/**
 * Both parameters share `Query`, so the compiler checks that a panel fits the data of its hook.
 * Call this outside of rendering: a component created during a render would be a new type each
 * time and lose its state.
 */
function chart<Query extends { getAccountAnalytics: unknown }>(
  useQuery: ChartQuery<Query>,
  Panel: ComponentType<PanelProps<Query>>,
): ComponentType<Props> {
  // The hook is fixed for each component, so the order of hooks stays the same between renders. In
  // the request, an error takes precedence over loading, so the two states are never set together.
  return function Chart({ chartType, accountId, timezone, range }) {
    const { data, error, loading, refetch } = useQuery({
      variables: { accountId, range: getDateRange(range), timezone },
      // Shows the spinner while the user tries again.
      notifyOnNetworkStatusChange: true,
    });
    // Not `useLoadState`, which would show older data in place of an error.
    const request = {
      chartType,
      isLoading: loading && !error,
      hasFailed: Boolean(error),
      onRetry: () => void refetch(),
    };
    // A null answer becomes undefined like one that hasn't arrived. Panels must therefore cope
    // with undefined even after a load that succeeded.
    return <Panel analytics={data?.getAccountAnalytics ?? undefined} range={range} request={request} />;
  };
}
