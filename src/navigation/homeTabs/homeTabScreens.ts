/*
 * Lists the tab records of the two home layouts, in the order in which the navigator adds them.
 * Shop, analytics and settings are in both; the others are in one only, so code that opens a tab
 * must allow for its absence.
 */
import { AnalyticsScreen } from '@/modules/analytics/screens';
import { LinkInBioScreen, ProfileScreen } from '@/modules/appearance/screens';
import type { AnyTabRecord } from '@/modules/common';
import { EarningsScreen } from '@/modules/earnings/screens';
import { LinkListScreen } from '@/modules/links/screens';
import { SettingsScreen } from '@/modules/settings/screens';
import { ShopScreen } from '@/modules/shop/screens';

/** The tabs of the classic layout. The first is the initial tab. */
export const HomeTabScreens: readonly AnyTabRecord[] = [
  LinkListScreen,
  ShopScreen,
  ProfileScreen,
  AnalyticsScreen,
  SettingsScreen,
];

/**
 * The position matters here too: the navigator gives the tab at index 0 the layout with the Shop
 * hint.
 */
export const HomeTabScreensV2Compact: readonly AnyTabRecord[] = [
  LinkInBioScreen,
  ShopScreen,
  EarningsScreen,
  AnalyticsScreen,
  SettingsScreen,
];
