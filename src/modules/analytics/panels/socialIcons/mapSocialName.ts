import { toTitleCase } from '@/core/toTitleCase';

const names = new Map([
  ['youtube', 'YouTube'],
  ['tiktok', 'TikTok'],
  ['linkedin', 'LinkedIn'],
  ['paypal', 'PayPal'],
  ['soundcloud', 'SoundCloud'],
  ['whatsapp', 'WhatsApp'],
]);

/** "apple_music" becomes "Apple Music". */
export const mapSocialName = (key: string): string => names.get(key) ?? toTitleCase(key);
