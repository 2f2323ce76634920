/*
 * Checks which page each guide opens for a given set of saved links, one table row per case. A row
 * looks up its option by type and passes it the links, so the URL rules are tested through the
 * list that uses them.
 */
import { SocialLinkType } from '@/api/generated/enumerations';
import type { SocialLinks } from './ShareUrlHelpers';
import { socialPlatformOptions } from './socialPlatformOptions';

const { Twitch, Youtube, Linkedin } = SocialLinkType;

const saved = (type: SocialLinkType, ...urls: string[]): SocialLinks =>
  urls.map((url) => ({ __typename: 'SocialLink', type, url, active: true }));

const dashboard = (channel: string) =>
  `https://dashboard.twitch.tv/u/${channel}/settings/channel/about?utm_source=corvessa_share`;

test.each<[string, SocialLinks, string]>([
  ['instagram', [], 'https://www.instagram.com/accounts/edit/'],
  ['facebook-profile', [], 'https://www.facebook.com'],
  ['facebook-page', [], 'https://www.facebook.com'],
  ['tiktok', [], 'https://www.tiktok.com'],
  ['pinterest', [], 'https://www.pinterest.com/settings'],
  ['x', [], 'https://x.com/settings/profile'],
  ['twitch', saved(Youtube, 'https://youtube.com/@leo'), 'https://www.twitch.tv'],
  ['twitch', saved(Twitch, 'https://twitch.tv/leo/videos?sort=time', 'https://twitch.tv/band'), dashboard('leo')],
  ['twitch', saved(Twitch, 'https://twitch.tv'), dashboard('')],
  ['youtube', saved(Youtube, 'https://youtube.com/@leo'), 'https://youtube.com/@leo'],
  ['youtube', saved(Youtube, ''), 'https://www.youtube.com'],
  ['youtube', saved(Youtube, 'tel:0900123'), 'https://www.youtube.com'],
  ['linkedin', saved(Linkedin, 'https://linkedin.com/in/leo'), 'https://linkedin.com/in/leo/edit/intro'],
  ['linkedin', saved(Linkedin, 'https://linkedin.com/in/leo/?trk=share'), 'https://linkedin.com/in/leo/edit/intro'],
  ['linkedin', saved(Linkedin, 'leo'), 'https://www.linkedin.com'],
])('the guide for %s opens the right page (%#)', (type, socialLinks, expected) => {
  const option = socialPlatformOptions().find((candidate) => candidate.type === type);
  // If no option has the type, the optional call gives undefined and the comparison fails, instead
  // of a TypeError.
  expect(option?.getUrl(socialLinks)).toBe(expected);
});
