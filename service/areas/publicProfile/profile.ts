/*
 * Assembles the record from three sources: the account, its page settings and its social icons.
 * Nothing is stored here, so each call reflects the settings as they are then. Several fields are
 * narrowed to a few fixed values, such as a tone of DARK or LIGHT.
 */
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { pageOf } from '../account/page.ts';
import { brightnessOf } from '../appearance/colours.ts';
import { socialIconsOf } from '../socialIcons/area.ts';

/**
 * Translates the setting's keys to the record's names. A key that isn't listed ends up as null in
 * the record.
 */
const WARNINGS: Record<string, string> = {
  eighteenPlus: 'EIGHTEEN_PLUS',
  twentyOnePlus: 'TWENTY_ONE_PLUS',
  twentyFivePlus: 'TWENTY_FIVE_PLUS',
  generic: 'GENERIC',
};

/** The whole page as one record: the same data as the settings, in another shape. */
export function profileOf(call: Call, account: Account) {
  const page = pageOf(call, account);
  // The order matters, as the record's 16 numbered colours repeat these five: color0, color5,
  // color10 and color15 are the background, color1 the button. Moving or adding an entry shifts
  // the numbers.
  const colours = [page.backgroundColor, page.buttonColor, page.buttonTextColor, page.shadowColor, page.fontColor];
  return {
    id: account.uuid,
    name: account.username,
    contentWarning: WARNINGS[page.contentWarning ?? ''] ?? null,
    verified: false,
    metadata: { title: page.metaTitle, description: page.metaDescription },
    socialLinks: socialIconsOf(call, account).map(({ type, url, active }) => ({
      platform: PLATFORMS.has(type) ? type : null,
      url,
      active,
    })),
    corvatop: {
      bio: account.description,
      title: account.pageTitle,
      profilePicture: page.picture
        ? { alt: account.pageTitle, layout: page.avatarMode === 'HERO' ? 'COVER' : 'AVATAR', src: page.picture }
        : null,
    },
    appearance: {
      borderRadius: /circular|rounded/.test(page.buttonStyle) ? 'FULL' : 'NONE',
      fontFamily: 'INTER',
      theme: {
        base: page.theme,
        tone: brightnessOf(page.backgroundColor) < 128 ? 'DARK' : 'LIGHT',
        ...Object.fromEntries(
          Array.from({ length: 16 }, (_, index) => [`color${index}`, colours[index % colours.length]]),
        ),
      },
    },
    collections: [],
  };
}

/** The platforms that this record can name. Icons of any other get `platform: null`. */
const PLATFORMS = new Set([
  'BANDCAMP',
  'EMAIL_ADDRESS',
  'FACEBOOK',
  'INSTAGRAM',
  'PINTEREST',
  'SOUNDCLOUD',
  'SPOTIFY',
  'TIKTOK',
  'X',
  'YOUTUBE',
]);
