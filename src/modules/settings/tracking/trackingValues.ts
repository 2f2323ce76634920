type Rule = { pattern: RegExp; message: string };

/** What the fields of the tracking services accept. The messages are the same in every language. */
const rules = {
  facebookPixelId: { pattern: /^\d+$/, message: 'Invalid Facebook ID' },
  facebookAccessToken: {
    pattern: /^[^]+$/,
    message:
      'Your Facebook Pixel setup couldn’t be updated. If you already had a working token, it was not removed. Please check the values and try again.',
  },
  googleAnalyticsId: { pattern: /^((UA|ua)-\d{4,9}-\d{1,4})?$/, message: 'Invalid Google Analytics ID' },
  tiktokPixelId: { pattern: /^([A-Z0-9]{20})?$/, message: 'Invalid TikTok Pixel ID' },
  utmMedium: { pattern: /^[^]+$/, message: 'UTM Medium cannot be empty' },
  utmSource: { pattern: /^[^]+$/, message: 'UTM Source cannot be empty' },
} satisfies Record<string, Rule>;

/** Returns the message to show if the text isn't valid as a whole. */
export function validateTracking(field: keyof typeof rules, text: string): string | undefined {
  const { pattern, message } = rules[field];
  return pattern.test(text) ? undefined : message;
}
