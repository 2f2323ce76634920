import { Linking, Platform } from 'react-native';
import { urlSchemes, webSchemes } from './urlSchemes';

function isAllowed(url: string): boolean {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';
  return (Platform.OS === 'web' ? webSchemes : urlSchemes).includes(scheme);
}

/** Asks the system to open the URL, and resolves to whether it did. */
export async function openUrl(url: string): Promise<boolean> {
  if (!isAllowed(url)) return false;
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
