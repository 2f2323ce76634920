/*
 * Maps the `app_dest` key of a redirect to the screens that may be opened for it. The tabs are
 * written out, some with a fallback: `LinkInBio` tries that tab before the link editor,
 * `LinkEditorList` the other way round. `Explore` is the Shop tab with a fixed `tabToShow`. The
 * other keys come from a list and lead to the root route of the same key, so `Wallet` becomes `{
 * screens: [RootRoutes.Wallet] }`. The list is `as const`, which lets the compiler check its names
 * against `RootRoutes`.
 */
import { HomeTabRoutes } from '../routes/HomeTabRoutes';
import { RootRoutes } from '../routes/RootRoutes';
import type { Destination } from './DeeplinkRouteMap';

const { LinkEditorList, LinkInBio, Shop, Profile, Analytics, Settings, Earnings } = HomeTabRoutes;

/** Destinations by a redirect's `app_dest` key: the tabs, and the screens that need no params. */
export const redirectDestinations: Readonly<Record<string, Destination>> = {
  Root: { screens: [LinkEditorList, LinkInBio] },
  LinkEditorList: { screens: [LinkEditorList, LinkInBio] },
  LinkInBio: { screens: [LinkInBio, LinkEditorList] },
  Profile: { screens: [Profile, LinkInBio] },
  Shop: { screens: [Shop] },
  Explore: { screens: [Shop], parameters: { tabToShow: 'explore' } },
  Analytics: { screens: [Analytics] },
  Settings: { screens: [Settings] },
  Earnings: { screens: [Earnings] },
  ...Object.fromEntries(
    (
      [
        'AddNewLink',
        'NotificationLimits',
        'Share',
        'CreatorCoach',
        'SEOSetting',
        'SocialLinks',
        'SupportBanner',
        'SensitiveMaterial',
        'DeleteAccount',
        'MailingList',
        'CommerceIntegrations',
        'AnalyticsSettings',
        'FacebookPixelIntegrationModal',
        'GoogleAnalyticsIntegrationModal',
        'SubscribeSettings',
        'AffiliateProgramSettings',
        'MyInformation',
        'SwitchAccount',
        'ArchiveSettings',
        'ShopSettings',
        'CommissionSettings',
        'SocialPlanner',
        'Wallet',
        'ShopCollection',
        'ShopPost',
        'ShopOnboarding',
        'ShopGuidedBuilder',
        'ShopSearchScreen',
        'ShopRecentSearches',
        'ShopRecentlyViewedProductsScreen',
        'OpenSourceLibraries',
      ] as const
    ).map((key) => [key, { screens: [RootRoutes[key]] }]),
  ),
};
