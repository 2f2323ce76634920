import { Appearance } from 'react-native';

/** Sets the colour scheme of native UI inside the app: keyboards, menus, pickers. */
export const setSystemColorScheme = (scheme: 'light' | 'dark'): void => Appearance.setColorScheme(scheme);
