import { i18nInstance } from '@/i18n/language';

/** What the fields of the tracking services accept. */
const patterns = {
  facebookPixelId: /^\d+$/,
  facebookAccessToken: /^[^]+$/,
  googleAnalyticsId: /^((UA|ua)-\d{4,9}-\d{1,4})?$/,
  tiktokPixelId: /^([A-Z0-9]{20})?$/,
  utmMedium: /^[^]+$/,
  utmSource: /^[^]+$/,
};

/** Returns the message to show if the text isn't valid as a whole. */
export const validateTracking = (field: keyof typeof patterns, text: string): string | undefined =>
  patterns[field].test(text) ? undefined : i18nInstance.t(`Settings:analyticsIntegrations.invalid.${field}`);
