const values = new Map<string, string>();

/** Like `AsyncStorage`, but in memory: values are lost when the app quits. */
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
