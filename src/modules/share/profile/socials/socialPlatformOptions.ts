/*
 * Lists the platforms that have a guide, each pairing its texts and brand with a function that
 * picks the page to open. No URL is worked out while the list is built: that happens when getUrl
 * is called with the saved links.
 */
import type { TextKey } from '@/i18n/TextKey';
import { ShareUrlHelpers as urls, type SocialLinks } from './ShareUrlHelpers';

export type SocialPlatformOption = {
  /**
   * Identifies the option, and is unique in the list. The brand isn't, since both Facebook entries
   * share one.
   */
  type: string;
  /** The platform's name, the same in every language. */
  title: string;
  /**
   * A translation key, unlike the title.
   */
  description: TextKey;
  /** Chooses the icon and the picture. */
  brand: string;
  /**
   * Called as a method of the option, so a helper stored here can't rely on `this` being
   * ShareUrlHelpers.
   */
  getUrl: (socialLinks: SocialLinks) => string;
};

/**
 * Builds new objects on each call, so compare options by type and not by identity.
 */
export const socialPlatformOptions = (): SocialPlatformOption[] => [
  {
    type: 'snapchat',
    title: 'Snapchat',
    description: 'ShareScreens:snapchat',
    brand: 'snapchat',
    getUrl: urls.getSnapchatUrl,
  },
  {
    type: 'instagram',
    title: 'Instagram',
    description: 'ShareScreens:instagram',
    brand: 'instagram',
    getUrl: urls.getInstagramUrl,
  },
  {
    type: 'facebook-profile',
    title: 'Facebook Profile',
    description: 'ShareScreens:facebookProfile',
    brand: 'facebook',
    getUrl: urls.getFacebookProfileUrl,
  },
  { type: 'tiktok', title: 'TikTok', description: 'ShareScreens:tiktok', brand: 'tiktok', getUrl: urls.getTikTokUrl },
  { type: 'twitch', title: 'Twitch', description: 'ShareScreens:twitch', brand: 'twitch', getUrl: urls.getTwitchUrl },
  {
    type: 'facebook-page',
    title: 'Facebook Page',
    description: 'ShareScreens:facebookPage',
    brand: 'facebook',
    getUrl: urls.getFacebookPageUrl,
  },
  {
    type: 'youtube',
    title: 'YouTube',
    description: 'ShareScreens:youtube',
    brand: 'youtube',
    getUrl: urls.getYouTubeUrl,
  },
  {
    type: 'linkedin',
    title: 'LinkedIn',
    description: 'ShareScreens:linkedin',
    brand: 'linkedin',
    getUrl: urls.getLinkedInUrl,
  },
  {
    type: 'pinterest',
    title: 'Pinterest',
    description: 'ShareScreens:pinterest',
    brand: 'pinterest',
    getUrl: urls.getPinterestUrl,
  },
  { type: 'x', title: 'X', description: 'ShareScreens:x', brand: 'x', getUrl: urls.getXUrl },
];
