/*
 * Derives the fields of the settings screen from `socialPlatforms`, which the appearance editor
 * uses as well. The platforms are copied before sorting, since `sort` changes its array and the
 * editor relies on the original order. Each then gets a form field name made from its type, a
 * label and the account's URL. Entries of `differences` are spread last and so win: the phone
 * would be `phone_url`, but becomes `phone_number`.
 */
import { SocialLinkType } from '@/api/generated/enumerations';
import type { GetSocialIconsQuery } from '@/api/generated/types';
import { i18nInstance } from '@/i18n/language';
import { socialPlatforms, type SocialPlatform, type SocialPlatformType } from './socialPlatforms';
import { SocialUrlHelpers } from './SocialUrlHelpers';

/** A field of the settings screen for social icons. */
export type SocialLinkIconConfig = Pick<SocialPlatform, 'type' | 'placeholder' | 'validation'> & {
  /** Of the form field. */
  name: string;
  /**
   * Translated with the settings' own keys, so it can differ from the label in the editor.
   */
  label: string;
  /**
   * Wider than the type in `SocialPlatform`, as the website field here asks for 'url'.
   */
  keyboardType?: 'email-address' | 'phone-pad' | 'url';
  /** As the creator enters it, or "". */
  url: string;
  /** Also listed at the top. */
  featured?: boolean;
};

/**
 * Must list every type in `socialPlatforms`, which the compiler doesn't check. `indexOf` gives -1
 * for one that is left out, so it would come before e-mail, which is at 0.
 */
const order: readonly SocialPlatformType[] = [
  SocialLinkType.EmailAddress,
  SocialLinkType.Facebook,
  SocialLinkType.X,
  SocialLinkType.Instagram,
  SocialLinkType.Youtube,
  SocialLinkType.WhatsappChannel,
  SocialLinkType.Soundcloud,
  SocialLinkType.Bandcamp,
  SocialLinkType.Bereal,
  SocialLinkType.Linkedin,
  SocialLinkType.Clubhouse,
  SocialLinkType.Substack,
  SocialLinkType.Whatsapp,
  SocialLinkType.Telegram,
  SocialLinkType.Signal,
  SocialLinkType.Twitch,
  SocialLinkType.Patreon,
  SocialLinkType.Cameo,
  SocialLinkType.Pinterest,
  SocialLinkType.Tiktok,
  SocialLinkType.Spotify,
  SocialLinkType.Amazon,
  SocialLinkType.AppleMusic,
  SocialLinkType.Snapchat,
  SocialLinkType.ApplePodcast,
  SocialLinkType.AppleAppStore,
  SocialLinkType.AndroidPlayStore,
  SocialLinkType.Payment,
  SocialLinkType.Etsy,
  SocialLinkType.Poshmark,
  SocialLinkType.Discord,
  SocialLinkType.Threads,
  SocialLinkType.Bluesky,
  SocialLinkType.Github,
  SocialLinkType.Kick,
  SocialLinkType.Mastodon,
  SocialLinkType.Airchat,
  SocialLinkType.Phone,
  SocialLinkType.Website,
];

/** Where the settings differ from the appearance editor. */
const differences: Partial<Record<SocialPlatformType, Partial<SocialLinkIconConfig>>> = {
  [SocialLinkType.Airchat]: { placeholder: 'https://www.getairchat.com/@username' },
  [SocialLinkType.EmailAddress]: { name: 'email_address' },
  [SocialLinkType.Phone]: { name: 'phone_number', placeholder: '+1234567890', keyboardType: 'phone-pad' },
  [SocialLinkType.Snapchat]: { featured: true },
  [SocialLinkType.Website]: { keyboardType: 'url' },
};

/** The fields of the settings screen. Without a response, none has a value. */
export const socialLinkIconsConfig = (response?: GetSocialIconsQuery): SocialLinkIconConfig[] =>
  [...socialPlatforms]
    .sort((one, other) => order.indexOf(one.type) - order.indexOf(other.type))
    .map(({ type, placeholder, keyboardType, validation }) => ({
      type,
      name: `${type.toLowerCase()}_url`,
      label: i18nInstance.t(`Settings:socialLinkScreen.label.${type}`),
      placeholder,
      keyboardType,
      validation,
      url: SocialUrlHelpers.getUrl(type, response),
      ...differences[type],
    }));
