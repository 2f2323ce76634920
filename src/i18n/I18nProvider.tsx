import { useEffect, type PropsWithChildren } from 'react';
import { useLocale } from '@/core/locale';
import { deviceLocale } from '@/platform/locale';
import { chooseLanguage } from './chooseLanguage';
import { changeLanguage, useLanguageStore } from './language';
import { useTranslations } from './useTranslations';

/**
 * Renders its children once a language has loaded. The experiments can change it at any time, most likely just after the
 * first sign-in. Everything stays mounted then, or the user would lose the open screen.
 */
export function I18nProvider({ children }: PropsWithChildren) {
  const { setLocale } = useLocale();
  const { language, locale } = chooseLanguage(deviceLocale, useTranslations());
  const hasTexts = useLanguageStore((state) => state.language !== undefined);

  useEffect(() => setLocale(locale), [locale, setLocale]);
  useEffect(() => void changeLanguage(language), [language]);

  return hasTexts && children;
}
