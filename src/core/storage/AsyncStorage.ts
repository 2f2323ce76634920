import DeviceStorage from '@react-native-async-storage/async-storage';

/** Small texts that outlive the app's run. */
export const AsyncStorage = {
  setItem: (key: string, value: string): Promise<void> => DeviceStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => DeviceStorage.removeItem(key),
  getItem: async <Default>(key: string, fallback: Default): Promise<string | Default> =>
    (await DeviceStorage.getItem(key)) ?? fallback,
};
