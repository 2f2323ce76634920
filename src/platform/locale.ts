import { getLocales } from 'expo-localization';

/** The language tag that the device prefers, as it was when the app started. */
export const deviceLocale: string = getLocales()[0]?.languageTag || 'en-US';

/** The language alone, such as "en". */
export const deviceLanguage: string = deviceLocale.split('-')[0] ?? 'en';

/** The country that the device is set to. */
export const deviceCountry: string | undefined = getLocales()[0]?.regionCode ?? undefined;
