import { getLocales } from 'expo-localization';

/** The language tag that the device prefers, as it was when the app started. */
export const deviceLocale: string = getLocales()[0]?.languageTag || 'en-US';
