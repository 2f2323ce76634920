/*
 * Builds the web addresses to which the share screens send the creator: pages for editing a
 * profile, and pages for posting or sending a URL. Some of the first kind are derived from the
 * creator's saved social links and fall back to the platform's home page when there is no usable
 * link.
 */
import { SocialLinkType } from '@/api/generated/enumerations';
import { parseWebUrl } from '@/core/urls';
import type { User } from '@/core/user/User';

export type SocialLinks = NonNullable<NonNullable<User['selectedAccount']>['socialLinks']>;

/**
 * Replaced only when the caller leaves `text` out; an empty string is used as it is.
 */
const DEFAULT_TEXT = 'Check out this Corvessa!';

/** The creator's own page on a platform. Anything but a web URL counts as none. */
function findSocialUrl(links: SocialLinks, type: SocialLinkType): URL | undefined {
  // The first link of the type decides. If its URL is unusable, later ones of that type aren't
  // tried.
  return parseWebUrl(links.find((link) => link?.type === type)?.url ?? '');
}

const message = (url: string, text: string) => encodeURIComponent(`${text} - ${url}`);

export const ShareUrlHelpers = {
  // Where the creator edits their profile.
  getInstagramUrl: () => 'https://www.instagram.com/accounts/edit/',
  getFacebookProfileUrl: () => 'https://www.facebook.com',
  getFacebookPageUrl: () => 'https://www.facebook.com',
  getTikTokUrl: () => 'https://www.tiktok.com',
  getPinterestUrl: () => 'https://www.pinterest.com/settings',
  getXUrl: () => 'https://x.com/settings/profile',
  getSnapchatUrl: () => 'https://www.snapchat.com',
  getYouTubeUrl: (links: SocialLinks) =>
    findSocialUrl(links, SocialLinkType.Youtube)?.href ?? 'https://www.youtube.com',

  getTwitchUrl(links: SocialLinks) {
    const page = findSocialUrl(links, SocialLinkType.Twitch);
    if (!page) return 'https://www.twitch.tv';
    // The path starts with a slash, so the first part is empty and the channel is the second:
    // "/name/videos" splits into "", "name" and "videos".
    const [, channel = ''] = page.pathname.split('/');
    return `https://dashboard.twitch.tv/u/${channel}/settings/channel/about?utm_source=corvessa_share`;
  },

  getLinkedInUrl(links: SocialLinks) {
    const page = findSocialUrl(links, SocialLinkType.Linkedin);
    // A URL copied from LinkedIn ends in a slash or in tracking parameters.
    return page ? `${page.origin}${page.pathname.replace(/\/$/, '')}/edit/intro` : 'https://www.linkedin.com';
  },

  // Where the creator posts or sends a URL.
  getFacebookPostUrl: (url: string) => `https://www.facebook.com/sharer.php?u=${encodeURIComponent(url)}`,
  getLinkedInPostUrl: (url: string) => `https://www.linkedin.com/sharing/share-offsite/?url=${encodeURIComponent(url)}`,
  getXPostUrl: (url: string, text = DEFAULT_TEXT) => `https://x.com/intent/tweet?text=${message(url, text)}`,
  getWhatsAppUrl: (url: string, text = DEFAULT_TEXT) => `https://wa.me/?text=${message(url, text)}`,
  getMessengerUrl: () => 'https://www.messenger.com/new',
};
