import type { ComponentType } from 'react';
import { BrandIcon, Icon, type IconName } from '@/modules/common';
import type { ThemedColor } from '@/theme/ColorTokens';
import { LinkConfig } from '../constants';
import type { LinkAppSettings } from '../linkApps/LinkAppSettings';

export type TabIcon = ComponentType<{ size: number; color: ThemedColor }>;

const icon =
  (name: IconName): TabIcon =>
  (props) => <Icon name={name} {...props} />;

const brand =
  (name: string): TabIcon =>
  (props) => <BrandIcon brand={name} {...props} />;

const tiktok = brand('tiktok');
const analytics = icon('analytics');

/** Panels without a tab of their own have neither icon nor label. */
export type TabKey = Exclude<LinkConfig, 'DELETE' | 'GROUP' | 'NOTIFICATIONS' | 'VIDEO_LINK'>;

export const tabIcons: Record<Exclude<TabKey, 'EXTENSION'>, TabIcon> = {
  [LinkConfig.unsupported]: icon('settings'),
  [LinkConfig.amazonAffiliate]: brand('amazon'),
  [LinkConfig.youtubeLink]: brand('youtube'),
  [LinkConfig.twitchLink]: brand('twitch'),
  [LinkConfig.facebookLink]: brand('facebook'),
  [LinkConfig.instagramProfileLink]: brand('instagram'),
  [LinkConfig.vimeoLink]: brand('vimeo'),
  [LinkConfig.tikTokLink]: tiktok,
  [LinkConfig.tikTokProfileLink]: tiktok,
  [LinkConfig.clubhouseLink]: icon('microphone'),
  [LinkConfig.mailchimp]: brand('mailchimp'),
  [LinkConfig.commercePay]: icon('heart'),
  [LinkConfig.request]: icon('banknote'),
  [LinkConfig.productLink]: icon('shop'),
  [LinkConfig.rssFeed]: icon('rss'),
  [LinkConfig.spring]: icon('shirt'),
  [LinkConfig.spotifyLink]: brand('spotify'),
  [LinkConfig.twitterLink]: brand('x'),
  [LinkConfig.pinterestLink]: brand('pinterest'),
  [LinkConfig.musicLink]: icon('music'),
  [LinkConfig.form]: icon('form'),
  [LinkConfig.contactDetailsLink]: icon('contact'),
  [LinkConfig.layout]: icon('layout'),
  [LinkConfig.thumbnail]: icon('image'),
  [LinkConfig.expressLink]: icon('redirect'),
  [LinkConfig.priorityLink]: icon('star'),
  [LinkConfig.scheduledLink]: icon('calendar'),
  [LinkConfig.gatedLink]: icon('lock'),
  [LinkConfig.classicAnalytics]: analytics,
  [LinkConfig.paymentAnalytics]: analytics,
  [LinkConfig.notifySubscribers]: icon('bell'),
};

const linkAppIcons: Partial<Record<string, TabIcon>> = {
  file: icon('file'),
  'question-mark': icon('help'),
  text: icon('text'),
  reviews: icon('sparkles'),
};

const defaultLinkAppIcon = icon('puzzle');

/** The icon named in a link app's settings. Undefined if this version of the app doesn't have it. */
export const getLinkAppIcon = (settings: LinkAppSettings | undefined): TabIcon | undefined =>
  settings?.icon ? linkAppIcons[settings.icon] : defaultLinkAppIcon;
