import { useEffect, type PropsWithChildren } from 'react';
import { useLocale } from '@/core/locale';
import { deviceLocale } from '@/platform/locale';
import { chooseLanguage } from './chooseLanguage';
import { changeLanguage, useLanguageStore } from './language';
import { useTranslations } from './useTranslations';

/** Renders its children once the current language's texts have loaded, and remounts them when the language changes. */
export function I18nProvider({ children }: PropsWithChildren) {
  const { setLocale } = useLocale();
  const { language, locale } = chooseLanguage(deviceLocale, useTranslations());
  const loadedLanguage = useLanguageStore((state) => state.language);

  useEffect(() => setLocale(locale), [locale, setLocale]);
  useEffect(() => void changeLanguage(language), [language]);

  return loadedLanguage === language ? children : null;
}
