/** Platforms whose names aren't just capitalised, by the names that the service reports. */
export const platformNames = new Map([
  ['youtube', 'YouTube'],
  ['tiktok', 'TikTok'],
  ['linkedin', 'LinkedIn'],
  ['paypal', 'PayPal'],
  ['soundcloud', 'SoundCloud'],
  ['whatsapp', 'WhatsApp'],
]);
