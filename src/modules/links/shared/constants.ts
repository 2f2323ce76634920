import { LinkType } from '@/api/generated/enumerations';

export { LinkType, MessageCode, MessageLevel } from '@/api/generated/enumerations';

/** Types that the add-link texts describe, but the schema doesn't have yet. */
export const FutureLinkType = { CommerceBuy: 'COMMERCE_BUY', CommerceSchedule: 'COMMERCE_SCHEDULE' } as const;

/** Songs and albums, for which other streaming services can be matched. */
export const musicLinkTypes: readonly LinkType[] = [
  LinkType.SpotifyAlbum,
  LinkType.SpotifySong,
  LinkType.AmazonMusicSong,
  LinkType.AmazonMusicAlbum,
  LinkType.AppleMusicSong,
  LinkType.AppleMusicAlbum,
  LinkType.AudiomackSong,
  LinkType.AudiomackAlbum,
  LinkType.AudiusSong,
  LinkType.AudiusAlbum,
  LinkType.BandcampAlbum,
  LinkType.DeezerAlbum,
  LinkType.DeezerSong,
  LinkType.ItunesAlbum,
  LinkType.ItunesSong,
  LinkType.NapsterSong,
  LinkType.NapsterAlbum,
  LinkType.PandoraSong,
  LinkType.PandoraAlbum,
  LinkType.SoundcloudSong,
  LinkType.SoundcloudPlaylist,
  LinkType.SpinrillaSong,
  LinkType.SpinrillaAlbum,
  LinkType.TidalSong,
  LinkType.TidalAlbum,
  LinkType.YandexMusicSong,
  LinkType.YandexMusicAlbum,
  LinkType.YoutubeMusicSong,
  LinkType.YoutubeMusicAlbum,
];

export const FormTypeOption = { contact: 'CONTACT' } as const;

export const FormSubmissionMethod = { sendEmail: 'SEND_EMAIL' } as const;

export const FormFieldType = {
  text: 'TEXT',
  textArea: 'TEXT_AREA',
  phone: 'PHONE',
  country: 'COUNTRY',
  email: 'EMAIL',
} as const;

/** The badge styles of an affiliate link, in display order. */
export const AmazonAffiliateStyle = { None: 'NONE', Dot: 'DOT', Full: 'FULL' } as const;
export type AmazonAffiliateStyle = (typeof AmazonAffiliateStyle)[keyof typeof AmazonAffiliateStyle];

export const AmazonAffiliateType = { Influencer: 'INFLUENCER', Handmade: 'HANDMADE' } as const;
export type AmazonAffiliateType = (typeof AmazonAffiliateType)[keyof typeof AmazonAffiliateType];

/** The lock types in a link's `rules`. Not the same as the schema's `GateType` enum. */
export const GateType = {
  none: 'none',
  age: 'age',
  sensitiveContent: 'sensitiveContent',
  passcode: 'passcode',
  subscribed: 'subscribed',
} as const;
export type GateType = (typeof GateType)[keyof typeof GateType];

/** The tabs of the link editor, and the panels behind them. */
export const LinkConfig = {
  expressLink: 'EXPRESS_LINK',
  scheduledLink: 'SCHEDULED_LINK',
  youtubeLink: 'YOUTUBE_LINK',
  twitchLink: 'TWITCH_LINK',
  facebookLink: 'FACEBOOK_LINK',
  vimeoLink: 'VIMEO_LINK',
  tikTokLink: 'TIKTOK_LINK',
  mailchimp: 'MAILCHIMP_LINK',
  amazonAffiliate: 'AMAZON_AFFILIATE',
  priorityLink: 'PRIORITY_LINK',
  layout: 'LAYOUT',
  thumbnail: 'THUMBNAIL',
  classicAnalytics: 'CLASSIC_ANALYTICS',
  paymentAnalytics: 'PAYMENT_ANALYTICS',
  gatedLink: 'GATED_LINK',
  delete: 'DELETE',
  extension: 'EXTENSION',
  commercePay: 'COMMERCE_PAY_LINK',
  request: 'REQUEST',
  rssFeed: 'RSS_FEED',
  clubhouseLink: 'CLUBHOUSE_LINK',
  twitterLink: 'TWITTER_LINK',
  spring: 'SPRING',
  spotifyLink: 'SPOTIFY_LINK',
  pinterestLink: 'PINTEREST_LINK',
  musicLink: 'MUSIC_LINK',
  form: 'FORM_LINK',
  productLink: 'PRODUCT',
  videoLink: 'VIDEO_LINK',
  tikTokProfileLink: 'TIKTOK_PROFILE_LINK',
  notifications: 'NOTIFICATIONS',
  contactDetailsLink: 'CONTACT_DETAILS_LINK',
  notifySubscribers: 'NOTIFY_SUBSCRIBERS',
  instagramProfileLink: 'INSTAGRAM_PROFILE_LINK',
  collection: 'GROUP',
  unsupported: 'UNSUPPORTED',
} as const;
export type LinkConfig = (typeof LinkConfig)[keyof typeof LinkConfig];

/** A short link's target: the link's own URL, or the link on the creator's page. */
export const ShareOption = { TO_PROFILE: 'TO_PROFILE', DIRECT: 'DIRECT' } as const;
export type ShareOption = (typeof ShareOption)[keyof typeof ShareOption];

/** For a URL's type, metadata and link app. The loading overlay waits for them, and a link can do without. */
export const LOOKUP_TIMEOUT = 15_000;
