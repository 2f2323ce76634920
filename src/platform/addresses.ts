import { Linking, Platform } from 'react-native';

/** Whatever else an address may start is none of this app's business, whoever put it in a link or an answer. */
const schemes = new Set(['https', 'http', 'mailto', 'tel', 'sms']);
const schemesOfPhones = new Set(['itms-apps', 'market', 'snapchat']);

function isAllowed(url: string): boolean {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';
  return schemes.has(scheme) || (Platform.OS !== 'web' && schemesOfPhones.has(scheme));
}

/** Hands an address to the system. Says whether the system took it. */
export async function openAddress(url: string): Promise<boolean> {
  if (!isAllowed(url)) return false;
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
