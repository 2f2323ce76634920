const values = new Map<string, string>();

/** The same as `AsyncStorage`, for one run of the app. */
export const AsyncStorageSession = {
  async setItem(key: string, value: string): Promise<void> {
    values.set(key, value);
  },
  async removeItem(key: string): Promise<void> {
    values.delete(key);
  },
  async getItem<Default>(key: string, fallback: Default): Promise<string | Default> {
    return values.get(key) ?? fallback;
  },
};
