import { deviceLocale } from '@/platform/locale';
import { chooseLanguage } from './chooseLanguage';
import { changeLanguage } from './language';

/** Starts loading the texts during start-up, if the language is English whatever the experiments say. */
export function preloadTexts(): void {
  const { language } = chooseLanguage(deviceLocale, { pt: true, fr: true });
  if (language === 'en') void changeLanguage(language);
}
