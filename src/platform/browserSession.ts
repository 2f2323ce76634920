import * as WebBrowser from 'expo-web-browser';
import { withSystemUi } from './systemUi';

/** Opens a page in a browser session of its own and gives the address that it ended with, or nothing if it was closed. */
export async function openBrowserSession(address: string, callback: string): Promise<URL | undefined> {
  const result = await withSystemUi(() =>
    WebBrowser.openAuthSessionAsync(address, callback, {
      preferEphemeralSession: true,
      windowFeatures: { width: 430, height: 860 }, // a browser's pop-up has a phone's shape
    }),
  );
  return result.type === 'success' ? new URL(result.url) : undefined;
}

/** In a browser's pop-up that comes back from such a page: hands its address to the app that opened it. */
export const finishBrowserSession = (): boolean => WebBrowser.maybeCompleteAuthSession().type === 'success';
