import { HomeTabRoutes } from '../routes/HomeTabRoutes';
import type { AppParameters } from '../routes/RootParameters';
import { RootRoutes } from '../routes/RootRoutes';

export type Destination = {
  /** The first one that exists is opened, because the two layouts have different tabs. */
  screens: readonly (keyof AppParameters)[];
  /** The params that a link may pass to the screen. All others are dropped. */
  accepts?: readonly string[];
  parameters?: Readonly<Record<string, string>>;
};

const links: Destination = { screens: [HomeTabRoutes.LinkEditorList, HomeTabRoutes.LinkInBio] };

/**
 * A creator who signs in to a social platform does so inside the app. A callback that arrives as a link could be
 * anybody's, and would connect a stranger's account: its code is dropped.
 */
const socialCallback: Destination = { screens: [HomeTabRoutes.Shop] };

/** Deep link paths and their screens. Placeholders start with a colon; the first matching template wins. */
export const DeeplinkRouteMap: Readonly<Record<string, Destination>> = {
  '/profile': { screens: [HomeTabRoutes.Profile, HomeTabRoutes.LinkInBio], accepts: ['action'] },
  '/links': links,
  '/links/add': { screens: [RootRoutes.AddNewLink] },
  '/analytics': { screens: [HomeTabRoutes.Analytics], accepts: ['activeChart'] },
  // Older e-mails use this path for a link's analytics.
  '/link/:id/edit': { screens: [HomeTabRoutes.Analytics], accepts: ['id'] },
  '/settings': { screens: [HomeTabRoutes.Settings] },
  '/settings/subscribe': { screens: [RootRoutes.SubscribeSettings] },
  '/settings/social-icons': { screens: [RootRoutes.SocialLinks] },
  '/settings/sensitive-material': { screens: [RootRoutes.SensitiveMaterial] },
  '/settings/support-banner': { screens: [RootRoutes.SupportBanner] },
  '/settings/analytics': { screens: [RootRoutes.AnalyticsSettings] },
  '/settings/seo': { screens: [RootRoutes.SEOSetting] },
  '/links/:id': { screens: [RootRoutes.EditLinkDetails], accepts: ['id', 'initialConfig'] },
  '/shop': { screens: [HomeTabRoutes.Shop], accepts: ['tabToShow'] },
  '/wallet': { screens: [RootRoutes.Wallet] },

  // OAuth callbacks from third parties.
  '/settings/commerce': { screens: [RootRoutes.CommerceIntegrations], accepts: ['code', 'error', 'state'] },
  '/api/instagram/connect/auth0': socialCallback,
  '/api/instagram-business/connect/auth0': socialCallback,
  '/api/tiktok/connect/auth0': socialCallback,
};
