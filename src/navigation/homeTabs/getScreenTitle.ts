/*
 * Translates a tab's route name into the title that analytics events carry; a route without an
 * entry, such as `Earnings`, counts as 'Links Builder'.
 */
import { HomeTabRoutes } from '../routes/HomeTabRoutes';

const titles: Record<string, string> = {
  [HomeTabRoutes.Appearance]: 'Profile Appearance',
  [HomeTabRoutes.Settings]: 'Mobile More',
  [HomeTabRoutes.Analytics]: 'Profile Analytics',
  [HomeTabRoutes.Shop]: 'Shop Builder',
  [HomeTabRoutes.Profile]: 'Profile Mobile Preview',
};

/** A tab's title in analytics events. */
export const getScreenTitle = (routeName: string): string => titles[routeName] ?? 'Links Builder';
