import { create } from 'zustand';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { createLookup, type Lookup, type Texts } from './translate';

export type Language = 'en' | 'pt';

type ShownTexts = { language?: Language; texts: Texts; lookup: Lookup };

const pauseBeforeRetry = 2000;

const catalogues: Record<Language, () => Promise<Texts>> = {
  en: async () => (await import('./texts/english')).english,
  pt: async () => (await import('./texts/portuguese')).portuguese,
};

export const useLanguageStore = create<ShownTexts>(() => ({ texts: {}, lookup: createLookup({}) }));

/** For code outside components. Ask it when the text is needed: the language can change. */
export const i18nInstance: Lookup = {
  t: (key, ...values) => useLanguageStore.getState().lookup.t(key, ...values),
  list: (key) => useLanguageStore.getState().lookup.list(key),
};

let latestWish: Language | undefined;

/** Loads a language's texts and shows them. */
export async function changeLanguage(language: Language): Promise<void> {
  latestWish = language;
  if (useLanguageStore.getState().language === language) return;
  const texts = await loadTexts(language);
  if (latestWish === language) useLanguageStore.setState({ language, texts, lookup: createLookup(texts) });
}

/** English stands in for a language that can't be fetched. Without English there is nothing to show: it is tried again. */
async function loadTexts(language: Language): Promise<Texts> {
  try {
    return await catalogues[language]();
  } catch (error) {
    reportFailure(error);
    if (language === 'en') await new Promise((resolve) => setTimeout(resolve, pauseBeforeRetry));
    return loadTexts('en');
  }
}

function reportFailure(error: unknown): void {
  const reason = error instanceof Error ? error.message : 'Unknown error';
  CrashReporting.captureError(new Error(`Error initializing i18n provider: ${reason}`));
}
