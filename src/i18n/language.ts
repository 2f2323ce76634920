import { create } from 'zustand';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { createLookup, type Lookup, type Texts } from './translate';

export type Language = 'en' | 'pt';

type LanguageState = { language?: Language; texts: Texts; lookup: Lookup };

const RETRY_DELAY = 2000;

const loaders: Record<Language, () => Promise<Texts>> = {
  en: async () => (await import('./texts/english')).english,
  pt: async () => (await import('./texts/portuguese')).portuguese,
};

export const useLanguageStore = create<LanguageState>(() => ({ texts: {}, lookup: createLookup({}) }));

/** For code outside components. Call it when the text is needed, not at import: the language can change. */
export const i18nInstance: Lookup = {
  t: (key, ...values) => useLanguageStore.getState().lookup.t(key, ...values),
  list: (key) => useLanguageStore.getState().lookup.list(key),
};

let requestedLanguage: Language | undefined;

/** Loads a language's texts and switches to them. If calls overlap, the last one wins. */
export async function changeLanguage(language: Language): Promise<void> {
  requestedLanguage = language;
  if (useLanguageStore.getState().language === language) return;
  const texts = await loadTexts(language);
  if (requestedLanguage === language) useLanguageStore.setState({ language, texts, lookup: createLookup(texts) });
}

/** Falls back to English if a language fails to load. English itself is retried: nothing can render without it. */
async function loadTexts(language: Language): Promise<Texts> {
  try {
    return await loaders[language]();
  } catch (error) {
    reportFailure(error);
    if (language === 'en') await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return loadTexts('en');
  }
}

function reportFailure(error: unknown): void {
  const reason = error instanceof Error ? error.message : 'Unknown error';
  CrashReporting.captureError(new Error(`Error initializing i18n provider: ${reason}`));
}
