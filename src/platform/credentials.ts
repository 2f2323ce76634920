import * as SecureStore from 'expo-secure-store';

/** Stores one secret per server in the Keychain (iOS) or Keystore (Android). */
export const credentials = {
  get: (server: string): Promise<string | null> => SecureStore.getItemAsync(`_${server}`, { keychainService: server }),
  set: (server: string, secret: string): Promise<void> =>
    SecureStore.setItemAsync(`_${server}`, secret, { keychainService: server }),
  delete: (server: string): Promise<void> => SecureStore.deleteItemAsync(`_${server}`, { keychainService: server }),
};
