/*
 * Tests the platform list through the functions that screens and events use, with query responses
 * built by `responseWith`. The tables cover how a stored URL is shown for editing and which
 * entries are refused with which message. The other tests compare the rows of the editor with
 * those of the settings, and check event hosts and logos. The expected messages and labels are the
 * English ones.
 */
import { SocialLinkType } from '@/api/generated/enumerations';
import type { GetSocialIconsQuery } from '@/api/generated/types';
import { brandLogos } from '@/modules/common';
import { getSocialIconsConfig } from './getSocialIconsConfig';
import { socialLinkIconsConfig } from './socialLinkIconsConfig';
import { getSocialLinkDomainUrl, socialPlatforms } from './socialPlatforms';

type Icon = { type: SocialLinkType; url: string; active?: boolean; position?: number };

/**
 * `active` and `position` come before the spread, so that an icon only names them where a test
 * depends on them.
 */
const responseWith = (...icons: Icon[]): GetSocialIconsQuery => ({
  currentUser: {
    __typename: 'User',
    id: 1,
    selectedAccount: {
      __typename: 'Account',
      id: 1,
      socialLinksPosition: null,
      socialLinks: icons.map((icon) => ({ __typename: 'SocialLink', active: true, position: 0, ...icon })),
    },
  },
});

/**
 * Throws for a type without a row, so that a test fails with the name of the type and not on a
 * property of undefined.
 */
const rowOf = (type: SocialLinkType, ...icons: Icon[]) => {
  const row = getSocialIconsConfig(responseWith(...icons)).find((candidate) => candidate.type === type);
  if (!row) throw new Error(`${type} is not offered`);
  return row;
};

test.each<[SocialLinkType, stored: string, shown: string]>([
  ['EMAIL_ADDRESS', 'mailto:hi@maya.example', 'hi@maya.example'],
  ['PHONE', 'tel:+351912345678', '+351912345678'],
  ['WHATSAPP', 'https://api.whatsapp.com/send?phone=351912345678', '+351912345678'],
  ['X', 'https://x.com/maya', '@maya'],
  ['X', 'https://www.x.com/maya', 'https://www.x.com/maya'],
  ['INSTAGRAM', 'https://instagram.com/maya', '@maya'],
  ['TIKTOK', 'https://tiktok.com/maya', '@maya'],
  ['AIRCHAT', 'https://getairchat.com/maya', '@maya'],
  ['THREADS', 'https://www.threads.net/@maya', '@maya'],
  ['FACEBOOK', 'https://facebook.com/maya', 'https://facebook.com/maya'],
])('an icon of %s that is stored as "%s" is edited as "%s"', (type, stored, shown) => {
  expect(rowOf(type, { type, url: stored }).url).toBe(shown);
});

/**
 * What a validation returns for a text without a fault.
 */
const accepted = undefined;

// The rows sit on both sides of each limit. For WhatsApp, 4 and 15 digits pass and 16 don't; a
// phone number needs the plus and can't start with 0. A handle may stand inside other text, but
// needs its @. For URLs, the domain must be that of the host: one that only appears in the path is
// refused.
test.each<[SocialLinkType, entry: string, message: string | undefined]>([
  ['INSTAGRAM', '@ma', accepted],
  ['INSTAGRAM', 'I am @a_handle_of_twenty_letters', accepted],
  ['INSTAGRAM', 'ma', 'Please enter a valid Instagram username'],
  ['AIRCHAT', '@@', 'Please enter a valid Airchat username'],
  ['WHATSAPP', '+1234', accepted],
  ['WHATSAPP', '+123456789012345', accepted],
  ['WHATSAPP', '+1234567890123456', 'Please enter a valid Whatsapp Number'],
  ['PHONE', '+0123456', 'Please enter a valid Phone Number'],
  ['PHONE', '1234567', 'Please enter a valid Phone Number'],
  ['EMAIL_ADDRESS', 'hi@maya.example', accepted],
  ['EMAIL_ADDRESS', 'hi@maya', 'Please enter a valid email address'],
  ['MASTODON', 'https://any.example', accepted],
  ['WEBSITE', 'maya', 'Please enter a valid URL'],
  ['FACEBOOK', 'Https://www.Facebook.com/maya', accepted],
  ['FACEBOOK', 'maya', 'Please enter a valid URL'],
  ['FACEBOOK', 'https://facebook.com/', 'Please enter a valid Facebook URL'],
  ['FACEBOOK', 'https://m.facebook.com/maya', 'Please enter a valid Facebook URL'],
  ['FACEBOOK', 'https://evil.example/facebook.com/maya', 'Please enter a valid Facebook URL'],
  ['YOUTUBE', 'https://youtu.be/abc', accepted],
  ['AMAZON', 'https://amazon.co.uk/shop/maya', accepted],
  ['SPOTIFY', 'https://open.spotify.com/artist/maya', accepted],
  ['APPLE_PODCAST', 'https://apple.co/maya', accepted],
  ['PAYMENT', 'https://cash.app/$maya', accepted],
  ['PAYMENT', 'https://maya.example/pay', 'Please enter a valid PayPal, Venmo or Cash App URL'],
  ['BANDCAMP', 'https://maya.bandcamp.com', accepted],
  ['BANDCAMP', 'https://bandcamp.com/', 'Please enter a valid Bandcamp URL'],
  ['ETSY', 'https://www.etsy.com/shop/maya', accepted],
])('for %s, "%s" gives the message %s', (type, entry, message) => {
  expect(rowOf(type).validation(entry)).toBe(message);
});

test('the first icon of a type counts, and a type that is no longer offered has no row', () => {
  const response = responseWith(
    { type: 'TWITTER', url: 'https://twitter.com/old' },
    { type: 'X', url: 'https://x.com/maya', active: false, position: 3 },
    { type: 'X', url: 'https://x.com/second' },
  );
  // Platforms without an icon still have a row, with "" as its URL.
  const saved = getSocialIconsConfig(response).filter(({ url }) => url !== '');
  expect(saved).toEqual([expect.objectContaining({ type: 'X', url: '@maya', active: false, position: 3 })]);
});

test('the editor and the settings offer the same platforms, each in its own order', () => {
  const editor = getSocialIconsConfig();
  const settings = socialLinkIconsConfig(responseWith({ type: 'X', url: 'https://x.com/maya' }));
  const types = (rows: readonly { type: string }[]) => rows.map(({ type }) => type);

  expect(editor).toHaveLength(38);
  expect(types(editor).slice(0, 3)).toEqual(['THREADS', 'INSTAGRAM', 'EMAIL_ADDRESS']);
  expect(types(settings).slice(0, 3)).toEqual(['EMAIL_ADDRESS', 'FACEBOOK', 'X']);
  // Sets ignore the order, which differs on purpose. They also hide duplicates, which the length
  // below would reveal.
  expect(new Set(types(settings))).toEqual(new Set([...types(editor), 'WHATSAPP_CHANNEL']));
  expect(settings).toHaveLength(39);

  expect(settings.filter(({ featured }) => featured).map(({ name }) => name)).toEqual(['snapchat_url']);
  // The indexes are places in the order of the settings, where X is third and the phone 38th.
  expect(settings[2]).toMatchObject({ name: 'x_url', label: 'X (formerly Twitter)', url: '@maya' });
  expect(settings[37]).toMatchObject({ name: 'phone_number', placeholder: '+1234567890', keyboardType: 'phone-pad' });
});

test('events report a host for each platform, and none for what belongs to no company', () => {
  expect(getSocialLinkDomainUrl('SPOTIFY')).toBe('www.open.spotify.com');
  expect(getSocialLinkDomainUrl('EMAIL_ADDRESS')).toBe('');
  expect(getSocialLinkDomainUrl('TWITTER')).toBe('');
});

test('every logo exists, or initials would show in its place', () => {
  // The empty array makes `flatMap` drop platforms without a logo.
  const logos = socialPlatforms.flatMap(({ logo }) => logo ?? []);
  expect(Object.keys(brandLogos)).toEqual(expect.arrayContaining(logos));
});
