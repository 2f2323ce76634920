import { deviceStorage } from '@/platform/deviceStorage';

/** Small texts that outlive the app's run. */
export const AsyncStorage = {
  setItem: (key: string, value: string): Promise<void> => deviceStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => deviceStorage.removeItem(key),
  getItem: async <Default>(key: string, fallback: Default): Promise<string | Default> =>
    (await deviceStorage.getItem(key)) ?? fallback,
};
