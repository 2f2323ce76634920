import { Appearance } from 'react-native';
import { create } from 'zustand';
import { DataDog } from '@/core/monitoring/DataDog';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { setSystemColorScheme } from '@/platform/systemColorScheme';
import type { ColorSchemeName } from './ColorTokens';

type ColorSchemeStore = {
  colorScheme: ColorSchemeName;
  setColorScheme: (colorScheme: ColorSchemeName) => void;
};

/** The scheme of the whole app. It follows the user's choice, not later changes of the device's appearance. */
export const useColorSchemeStore = create<ColorSchemeStore>((set) => ({
  colorScheme: deviceColorScheme(),
  setColorScheme(colorScheme) {
    set({ colorScheme });
    setSystemColorScheme(colorScheme);
    DataDog.log.info('ColorScheme', { colorScheme });
    // If saving fails, the choice still applies until the app restarts.
    AsyncStorage.setItem(AsyncStorageKeys.ColorScheme, colorScheme).catch(() => undefined);
  },
}));

function deviceColorScheme(): ColorSchemeName {
  return Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';
}

export function useColorScheme(): ColorSchemeName {
  return useColorSchemeStore((store) => store.colorScheme);
}
