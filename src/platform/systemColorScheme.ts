import { Appearance } from 'react-native';

/** For what the system draws within the app: keyboards, menus, pickers. */
export const setSystemColorScheme = (scheme: 'light' | 'dark'): void => Appearance.setColorScheme(scheme);
