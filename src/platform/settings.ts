import Constants from 'expo-constants';

/** Every name and value of the build's settings file (see `app.config.ts`). */
export const buildSettings: Readonly<Record<string, string>> = Constants.expoConfig?.extra?.settings ?? {};

/** Whether this build shows the component catalogue in place of the app. */
export const showsCatalogue: boolean = process.env.EXPO_PUBLIC_CATALOGUE === 'true';
