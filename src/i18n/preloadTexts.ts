import { deviceLocale } from '@/platform/locale';
import { chooseLanguage } from './chooseLanguage';
import { changeLanguage } from './language';

/** Fetches the texts while the app still starts, where the device alone settles the language. */
export function preloadTexts(): void {
  const { language } = chooseLanguage(deviceLocale, { pt: true, fr: true });
  if (language === 'en') void changeLanguage(language);
}
