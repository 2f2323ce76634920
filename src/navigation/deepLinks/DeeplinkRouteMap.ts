import { SocialIntegrationType } from '@/api/generated/enumerations';
import { HomeTabRoutes } from '../routes/HomeTabRoutes';
import type { AppParameters } from '../routes/RootParameters';
import { RootRoutes } from '../routes/RootRoutes';

export type Destination = {
  /** The first of them that exists is opened: the two layouts have different tabs. */
  screens: readonly (keyof AppParameters)[];
  /** What a link may hand to the screen. Anything else in it is dropped. */
  accepts?: readonly string[];
  parameters?: Readonly<Record<string, string>>;
};

const links: Destination = { screens: [HomeTabRoutes.LinkEditorList, HomeTabRoutes.LinkInBio] };

const connected = (socialPlatform: SocialIntegrationType): Destination => ({
  screens: [HomeTabRoutes.Shop],
  accepts: ['code'],
  parameters: { socialPlatform },
});

/** Where a link's path leads. Placeholders begin with a colon; of two that fit, the first is taken. */
export const DeeplinkRouteMap: Readonly<Record<string, Destination>> = {
  '/profile': { screens: [HomeTabRoutes.Profile, HomeTabRoutes.LinkInBio], accepts: ['action'] },
  '/links': links,
  '/links/add': { screens: [RootRoutes.AddNewLink] },
  '/analytics': { screens: [HomeTabRoutes.Analytics], accepts: ['activeChart'] },
  // Older mails name it; they mean the figures of the link.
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

  // Ways back from other companies.
  '/settings/commerce': { screens: [RootRoutes.CommerceIntegrations], accepts: ['code', 'error', 'state'] },
  '/api/instagram/connect/auth0': connected(SocialIntegrationType.Instagram),
  '/api/instagram-business/connect/auth0': connected(SocialIntegrationType.InstagramBusiness),
  '/api/tiktok/connect/auth0': connected(SocialIntegrationType.Tiktok),
};
