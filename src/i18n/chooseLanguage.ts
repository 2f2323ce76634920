import type { Language } from './language';

/** English, unless another language is enabled. French can be enabled but has no texts yet. */
export function chooseLanguage(
  deviceLocale: string,
  enabled: { pt: boolean; fr: boolean },
): { language: Language; locale: string } {
  if (!enabled.pt && !enabled.fr) return { language: 'en', locale: 'en-US' };
  return { language: /^pt\b/i.test(deviceLocale) ? 'pt' : 'en', locale: deviceLocale };
}
