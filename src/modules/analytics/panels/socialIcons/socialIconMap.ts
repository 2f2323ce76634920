import { socialPlatforms, type SocialPlatform } from '@/modules/appearance/shared/socialIcons/socialPlatforms';

/** What represents each platform, by the name that the service reports. */
export const socialIconMap = new Map<string, Pick<SocialPlatform, 'name' | 'logo' | 'icon'>>([
  ...socialPlatforms.map((platform) => [platform.type.toLowerCase(), platform] as const),
  // No longer offered, but still on some pages.
  ['cash_app', { name: 'Cash App' }],
  ['depop', { name: 'Depop' }],
  ['messenger', { name: 'Messenger', logo: 'messenger' }],
  ['paypal', { name: 'PayPal', logo: 'paypal' }],
  ['twitter', { name: 'Twitter' }],
  ['venmo', { name: 'Venmo' }],
]);
