/*
 * Gives names to the chart types and to the filters of the subscribers chart. `satisfies` checks
 * the chart values against `ChartType` but keeps their literal types.
 */
import type { ChartType } from './ChartType';

/** The Analytics tab's charts, in display order. */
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

/** Filter of the subscribers chart. */
export const SubscribersFilterType = { ALL: 'all', EMAIL: 'email', PHONE: 'phone' } as const;
/**
 * Shares its name with the constant, so one import serves as value and type: "all", "email" or
 * "phone".
 */
export type SubscribersFilterType = (typeof SubscribersFilterType)[keyof typeof SubscribersFilterType];
