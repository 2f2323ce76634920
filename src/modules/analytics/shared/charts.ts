import type { ChartType } from '@/navigation/routes/RootParameters';

/** The charts of the Analytics tab, in the order in which it lists them. */
export const ChartTypeEnum = {
  Activity: 'activity',
  TopLinks: 'top-links',
  Subscribers: 'subscribers',
  TopLocations: 'top-locations',
  TopReferrers: 'top-referrers',
  DeviceAnalytics: 'device-analytics',
  SocialIcons: 'social-icons',
  MailingListIntegrations: 'mailing-list-integrations',
} as const satisfies Record<string, ChartType>;

/** Which subscribers their chart counts. */
export const SubscribersFilterType = { ALL: 'all', EMAIL: 'email', PHONE: 'phone' } as const;
export type SubscribersFilterType = (typeof SubscribersFilterType)[keyof typeof SubscribersFilterType];
