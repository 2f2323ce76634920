import { Linking } from 'react-native';

/** Hands an address to the system. Says whether the system took it. */
export async function openAddress(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
