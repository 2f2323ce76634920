/*
 * Passes reads and writes on to the device's storage and adds a fallback for keys without a value.
 */
import { deviceStorage } from '@/platform/deviceStorage';

/** Persistent key-value storage for short strings. */
export const AsyncStorage = {
  setItem: (key: string, value: string): Promise<void> => deviceStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => deviceStorage.removeItem(key),
  // Only null or undefined gives the fallback; a stored empty text is returned as it is.
  getItem: async <Default>(key: string, fallback: Default): Promise<string | Default> =>
    (await deviceStorage.getItem(key)) ?? fallback,
};
