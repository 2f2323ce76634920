/*
 * Copies the colour scheme from device storage into the theme store, with the system's scheme as
 * the fallback.
 */
import { Appearance } from 'react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';

export const ColorScheme = {
  /** Restores the stored scheme. The first start takes the system's. */
  async initialise(): Promise<void> {
    const stored = await AsyncStorage.getItem(AsyncStorageKeys.ColorScheme, Appearance.getColorScheme());
    // Whatever is not exactly 'dark', such as a missing system scheme, becomes 'light'.
    useColorSchemeStore.getState().setColorScheme(stored === 'dark' ? 'dark' : 'light');
  },
};
