import * as WebBrowser from 'expo-web-browser';
import { isPopup } from './page';
import { withSystemUi } from './systemUi';

/**
 * Opens a page in an ephemeral browser session. Resolves to the URL it redirected to, or undefined if it was closed.
 */
export async function openBrowserSession(url: string, callbackUrl: string): Promise<URL | undefined> {
  const result = await withSystemUi(() =>
    WebBrowser.openAuthSessionAsync(url, callbackUrl, {
      preferEphemeralSession: true,
      windowFeatures: { width: 430, height: 860 }, // web only: a phone-sized pop-up
    }),
  );
  return result.type === 'success' ? new URL(result.url) : undefined;
}

/**
 * In a pop-up that returns from such a page, passes its URL to the app that opened it. Any other window must not: the
 * library would take it for the callback of a log-in that a reload interrupted, and the app would never start again.
 */
export const finishBrowserSession = (): boolean =>
  isPopup() && WebBrowser.maybeCompleteAuthSession().type === 'success';
