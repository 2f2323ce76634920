import { Appearance } from 'react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';

export const ColorScheme = {
  /** The user's choice of an earlier run; on the first start the system's scheme of that moment. */
  async initialise(): Promise<void> {
    const stored = await AsyncStorage.getItem(AsyncStorageKeys.ColorScheme, Appearance.getColorScheme());
    useColorSchemeStore.getState().setColorScheme(stored === 'dark' ? 'dark' : 'light');
  },
};
