import { getLocales } from 'expo-localization';

/** The device's preferred language tag, read once at start-up. */
export const deviceLocale: string = getLocales()[0]?.languageTag || 'en-US';

/** The language alone, such as "en". */
export const deviceLanguage: string = deviceLocale.split('-')[0] ?? 'en';

/** The device's region code, such as "BR". */
export const deviceCountry: string | undefined = getLocales()[0]?.regionCode ?? undefined;
