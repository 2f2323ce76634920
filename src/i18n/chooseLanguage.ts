import type { Language } from './language';

/** Without a further language on offer everybody gets English. French can be on offer but has no texts yet. */
export function chooseLanguage(
  deviceLocale: string,
  offered: { pt: boolean; fr: boolean },
): { language: Language; locale: string } {
  if (!offered.pt && !offered.fr) return { language: 'en', locale: 'en-US' };
  return { language: /^pt\b/i.test(deviceLocale) ? 'pt' : 'en', locale: deviceLocale };
}
