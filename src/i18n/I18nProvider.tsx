import { useEffect, type PropsWithChildren } from 'react';
import { useLocale } from '@/core/locale';
import { deviceLocale } from '@/platform/locale';
import { chooseLanguage } from './chooseLanguage';
import { changeLanguage, useLanguageStore } from './language';
import { useTranslations } from './useTranslations';

/** Shows its children once the texts of the language in use are there, and anew when the language changes. */
export function I18nProvider({ children }: PropsWithChildren) {
  const { setLocale } = useLocale();
  const { language, locale } = chooseLanguage(deviceLocale, useTranslations());
  const shownLanguage = useLanguageStore((shown) => shown.language);

  useEffect(() => setLocale(locale), [locale, setLocale]);
  useEffect(() => void changeLanguage(language), [language]);

  return shownLanguage === language ? children : null;
}
