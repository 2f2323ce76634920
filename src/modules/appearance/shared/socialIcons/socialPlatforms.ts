/*
 * Describes each platform that an icon can lead to and supplies the check for what is entered. The
 * rows of `platforms` are plain data, whose `entry` says what kind of text is expected.
 * `socialPlatforms` adds a `validation` to each, which passes the row and the text to
 * `validateEntry`, and that picks the matching function of `SocialUrlValidations`. The editor and
 * the settings both build their rows from this list, and events look up their host in it.
 */
import { SocialLinkType } from '@/api/generated/enumerations';
import type { IconName } from '@/modules/common';
import { SocialUrlValidations, type HandleType, type PhoneType } from './SocialUrlValidations';

/** Icons of the other types were added long ago, and are neither shown nor changed. */
export type SocialPlatformType = Exclude<SocialLinkType, 'DEPOP' | 'TWITTER'>;

/** What the creator enters. */
type Entry =
  | { entry: 'handle'; type: HandleType }
  | { entry: 'phone'; type: PhoneType }
  | { entry: 'email' | 'url' }
  /** A URL on one of the platform's domains, which are listed without their suffix. */
  | { entry: { domains: readonly string[]; hasSubdomain?: boolean } };

/**
 * The intersection ties `entry` to `type`: a row with 'handle' compiles only if its type is a
 * `HandleType`, and one with 'phone' only if it is a `PhoneType`. In `validateEntry`, the same
 * link lets each case pass `platform.type` on without a cast.
 */
type Platform = Entry & {
  type: SocialPlatformType;
  /** The same in every language. */
  name: string;
  /** A key of `brandLogos`. A company without one shows its initials. */
  logo?: string;
  /** For what isn't a single company. */
  icon?: IconName;
  /** As events report it, where it follows "www.". */
  host?: string;
  /** A sample entry. */
  placeholder: string;
  /**
   * Not derived from `entry`. A row that needs a special keyboard says so itself, as those for
   * e-mail and WhatsApp do.
   */
  keyboardType?: 'email-address' | 'phone-pad';
};

/**
 * A row together with its check, so that screens needn't know about `entry`. Undefined means that
 * the text is accepted, and a string is the message for the creator.
 */
export type SocialPlatform = Platform & {
  /** Returns the message to show if the text can't be this platform's icon. */
  validation: (text: string) => string | undefined;
};

/**
 * The order of the rows is the one that the editor shows, so moving a row moves it there. A new
 * platform also needs a place in the `order` of the settings and a label for both screens. Domains
 * leave out the suffix, so 'amazon' also covers amazon.co.uk, and YouTube lists 'youtu' for
 * youtu.be. A fixed subdomain is part of the domain, as in 'open.spotify'. `hasSubdomain` is for
 * names that vary: maya.bandcamp.com is accepted, and bandcamp.com alone isn't. The Apple rows add
 * plain 'apple' for short links such as apple.co/maya.
 */
const platforms: readonly Platform[] = [
  {
    type: SocialLinkType.Threads,
    name: 'Threads',
    logo: 'threads',
    host: 'threads.net',
    placeholder: '@threadsusername',
    entry: 'handle',
  },
  {
    type: SocialLinkType.Instagram,
    name: 'Instagram',
    logo: 'instagram',
    host: 'instagram.com',
    placeholder: '@instagramusername',
    entry: 'handle',
  },
  {
    type: SocialLinkType.EmailAddress,
    name: 'Email',
    icon: 'mail',
    placeholder: 'you@example.com',
    entry: 'email',
    keyboardType: 'email-address',
  },
  {
    type: SocialLinkType.Facebook,
    name: 'Facebook',
    logo: 'facebook',
    host: 'facebook.com',
    placeholder: 'https://facebook.com/facebookpageurl',
    entry: { domains: ['facebook'] },
  },
  {
    type: SocialLinkType.Youtube,
    name: 'YouTube',
    logo: 'youtube',
    host: 'youtube.com',
    placeholder: 'https://youtube.com/channel/youtubechannelurl',
    entry: { domains: ['youtube', 'youtu'] },
  },
  {
    type: SocialLinkType.X,
    name: 'X (formerly Twitter)',
    logo: 'x',
    host: 'x.com',
    placeholder: '@yourxhandle',
    entry: 'handle',
  },
  {
    type: SocialLinkType.Tiktok,
    name: 'TikTok',
    logo: 'tiktok',
    host: 'tiktok.com',
    placeholder: '@tiktokusername',
    entry: 'handle',
  },
  {
    type: SocialLinkType.Whatsapp,
    name: 'WhatsApp',
    logo: 'whatsapp',
    placeholder: '+00000000000',
    entry: 'phone',
    keyboardType: 'phone-pad',
  },
  {
    type: SocialLinkType.Snapchat,
    name: 'Snapchat',
    logo: 'snapchat',
    host: 'snapchat.com',
    placeholder: 'https://www.snapchat.com/add/yourusername',
    entry: { domains: ['snapchat'] },
  },
  {
    type: SocialLinkType.Airchat,
    name: 'Airchat',
    host: 'getairchat.com',
    placeholder: '@airchatusername',
    entry: 'handle',
  },
  {
    type: SocialLinkType.Amazon,
    name: 'Amazon',
    logo: 'amazon',
    host: 'amazon.com',
    placeholder: 'https://amazon.com/shop/yourshopname',
    entry: { domains: ['amazon'] },
  },
  {
    type: SocialLinkType.AndroidPlayStore,
    name: 'Android Play Store',
    logo: 'googlePlay',
    host: 'play.google.com',
    placeholder: 'https://play.google.com/store/apps/details?id=com.yourapp',
    entry: { domains: ['play.google'] },
  },
  {
    type: SocialLinkType.AppleAppStore,
    name: 'Apple App Store',
    logo: 'appStore',
    host: 'apps.apple.com',
    placeholder: 'https://apps.apple.com/us/yourapp/id1234567890',
    entry: { domains: ['apps.apple'] },
  },
  {
    type: SocialLinkType.AppleMusic,
    name: 'Apple Music',
    logo: 'appleMusic',
    host: 'music.apple.com',
    placeholder: 'https://music.apple.com/us/album/youralbum',
    entry: { domains: ['music.apple', 'apple'] },
  },
  {
    type: SocialLinkType.ApplePodcast,
    name: 'Apple Podcast',
    icon: 'microphone',
    host: 'podcasts.apple.com',
    placeholder: 'https://podcasts.apple.com/us/podcast/yourpodcast/123456789',
    entry: { domains: ['podcasts.apple', 'apple'] },
  },
  {
    type: SocialLinkType.Bandcamp,
    name: 'Bandcamp',
    logo: 'bandcamp',
    host: 'username.bandcamp.com',
    placeholder: 'https://you.bandcamp.com/',
    entry: { domains: ['bandcamp'], hasSubdomain: true },
  },
  {
    type: SocialLinkType.Bereal,
    name: 'BeReal',
    host: 'bere.al',
    placeholder: 'https://bere.al/username',
    entry: { domains: ['bere'] },
  },
  {
    type: SocialLinkType.Bluesky,
    name: 'Bluesky',
    logo: 'bluesky',
    host: 'bsky.app',
    placeholder: 'https://bsky.app/profile/username',
    entry: 'url',
  },
  {
    type: SocialLinkType.Cameo,
    name: 'Cameo',
    host: 'cameo.com',
    placeholder: 'https://cameo.com/',
    entry: { domains: ['cameo'] },
  },
  {
    type: SocialLinkType.Clubhouse,
    name: 'Clubhouse',
    host: 'clubhouse.com',
    placeholder: 'https://clubhouse.com/@profile',
    entry: { domains: ['clubhouse', 'joinclubhouse'] },
  },
  {
    type: SocialLinkType.Discord,
    name: 'Discord',
    logo: 'discord',
    host: 'discord.com',
    placeholder: 'https://discord.com/invite/yourchannel',
    entry: { domains: ['discord'] },
  },
  {
    type: SocialLinkType.Etsy,
    name: 'Etsy',
    logo: 'etsy',
    host: 'etsy.com',
    placeholder: 'https://www.etsy.com/shop/yourshop',
    entry: { domains: ['etsy'], hasSubdomain: true },
  },
  {
    type: SocialLinkType.Github,
    name: 'Github',
    logo: 'github',
    host: 'github.com',
    placeholder: 'https://www.github.com/username',
    entry: { domains: ['github'] },
  },
  {
    type: SocialLinkType.Kick,
    name: 'Kick',
    host: 'kick.com',
    placeholder: 'https://kick.com/username',
    entry: { domains: ['kick'] },
  },
  {
    type: SocialLinkType.Linkedin,
    name: 'LinkedIn',
    logo: 'linkedin',
    host: 'linkedin.com',
    placeholder: 'https://linkedin.com/in/username',
    entry: { domains: ['linkedin'] },
  },
  {
    type: SocialLinkType.Mastodon,
    name: 'Mastodon',
    logo: 'mastodon',
    host: 'mastodon.social',
    placeholder: 'https://mastodon.social/@username',
    entry: 'url',
  },
  {
    type: SocialLinkType.Patreon,
    name: 'Patreon',
    logo: 'patreon',
    host: 'patreon.com',
    placeholder: 'https://patreon.com/',
    entry: { domains: ['patreon'] },
  },
  {
    type: SocialLinkType.Payment,
    name: 'PayPal, Venmo or Cash App',
    icon: 'banknote',
    host: 'venmo.com',
    placeholder: 'https://venmo.com/yourusername',
    entry: { domains: ['venmo', 'paypal', 'cash'] },
  },
  {
    type: SocialLinkType.Pinterest,
    name: 'Pinterest',
    logo: 'pinterest',
    host: 'pinterest.com',
    placeholder: 'https://pinterest.com/',
    entry: { domains: ['pinterest'] },
  },
  {
    type: SocialLinkType.Poshmark,
    name: 'Poshmark',
    host: 'poshmark.com',
    placeholder: 'https://poshmark.com/closet/yourcloset',
    entry: { domains: ['poshmark', 'posh'] },
  },
  {
    type: SocialLinkType.Signal,
    name: 'Signal',
    logo: 'signal',
    host: 'signal.org',
    placeholder: 'https://signal.group/',
    entry: { domains: ['signal'] },
  },
  {
    type: SocialLinkType.Soundcloud,
    name: 'Soundcloud',
    logo: 'soundcloud',
    host: 'soundcloud.com',
    placeholder: 'https://soundcloud.com/username',
    entry: { domains: ['soundcloud'] },
  },
  {
    type: SocialLinkType.Spotify,
    name: 'Spotify',
    logo: 'spotify',
    host: 'open.spotify.com',
    placeholder: 'https://open.spotify.com/artist/artistname',
    entry: { domains: ['open.spotify'] },
  },
  {
    type: SocialLinkType.Substack,
    name: 'Substack',
    host: 'username.substack.com',
    placeholder: 'https://you.substack.com',
    entry: 'url',
  },
  {
    type: SocialLinkType.Telegram,
    name: 'Telegram',
    logo: 'telegram',
    host: 't.me',
    placeholder: 'https://t.me/',
    entry: 'url',
  },
  {
    type: SocialLinkType.Twitch,
    name: 'Twitch',
    logo: 'twitch',
    host: 'twitch.tv',
    placeholder: 'https://twitch.tv/',
    entry: { domains: ['twitch'] },
  },
  { type: SocialLinkType.Phone, name: 'Phone', icon: 'phone', placeholder: '+00000000000', entry: 'phone' },
  {
    type: SocialLinkType.Website,
    name: 'Website',
    icon: 'globe',
    placeholder: 'https://www.yourwebsite.com',
    entry: 'url',
  },
  {
    type: SocialLinkType.WhatsappChannel,
    name: 'WhatsApp Channel',
    logo: 'whatsapp',
    placeholder: 'https://www.whatsapp.com/channel/channelname',
    entry: 'url',
  },
];

/** What a page's social icons can lead to, in the order in which the appearance editor offers it. */
export const socialPlatforms: readonly SocialPlatform[] = platforms.map((platform) => ({
  ...platform,
  // Bound to its row, so that it can be handed on alone. Both screens copy it into their own rows
  // without `entry`, and the field hook calls it with just the text.
  validation: (text) => validateEntry(platform, text),
}));

/** The platform's host as social icon events report it, or "" for a type such as e-mail. */
export function getSocialLinkDomainUrl(type: SocialLinkType): string {
  // Undefined for a type without a row, such as TWITTER, and for a row without a host, such as the
  // phone or WhatsApp.
  const host = socialPlatforms.find((platform) => platform.type === type)?.host;
  return host ? `www.${host}` : '';
}

/**
 * Returns the message for a text that doesn't fit, or undefined. An empty text gets no special
 * treatment here; `useSocialIconField` accepts it before it calls the validation, because there it
 * removes the icon.
 */
function validateEntry(platform: Platform, text: string): string | undefined {
  // An entry with domains is an object, which equals none of the strings, and so reaches the
  // default case. A new kind of entry that is a string needs a case of its own.
  switch (platform.entry) {
    case 'handle':
      // The type decides which platform the message names: "ma" for Instagram gives "Please enter
      // a valid Instagram username".
      return SocialUrlValidations.validateHandler(text, platform.type);
    case 'phone':
      // Here too the type only differs between the WhatsApp and the phone row, whose messages name
      // different numbers.
      return SocialUrlValidations.validatePhoneNumber(text, platform.type);
    case 'email':
      return SocialUrlValidations.validateEmail(text);
    case 'url':
      return SocialUrlValidations.validateUrl(text);
    default:
      // The spread adds `domains` and, where the row has it, `hasSubdomain`. The name goes into
      // the message: a Facebook row with a URL on another host gives "Please enter a valid
      // Facebook URL", while a text that is no URL, such as "maya", gives "Please enter a valid
      // URL".
      return SocialUrlValidations.validateSpecialUrl({ value: text, label: platform.name, ...platform.entry });
  }
}
