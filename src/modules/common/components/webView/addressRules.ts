import { parseWebUrl } from '@/core/urls';
import type { PageRequest } from '@/platform/WebView.types';

/** Addresses that a page shows by itself. All others are meant for another app. */
const pageAddress = /^(?:https?|about|data|blob):/i;

/** Handed to the system, these would run code or read files there. No page may start them. */
const unsafeAddress = /^\s*(?:javascript|data|file|blob|intent):/i;

/** Whether an address belongs to one of the hosts, or to a part of it: "corvessa.com" covers "go.corvessa.com" too. */
export function isURLOriginInWhitelist(address: string, hosts: readonly string[]): boolean {
  const url = parseWebUrl(address);
  return url !== undefined && hosts.some((host) => url.host === host || url.hostname.endsWith(`.${host}`));
}

export type LoadSettings = {
  uri: string;
  allowedHosts: readonly string[];
  stayWithinApp: boolean;
  disableNavigation: boolean;
  isIos: boolean;
};

/** What becomes of an address that the page wants to go to. */
export type LoadDecision = 'load' | 'refuse' | 'goBack' | 'openOutside';

export function decideLoad({ url, isTopFrame, canGoBack }: PageRequest, settings: LoadSettings): LoadDecision {
  const { uri, allowedHosts, stayWithinApp, disableNavigation, isIos } = settings;
  // iOS also asks for what the app itself loads, and for every frame within the page.
  if (isIos && (!isTopFrame || (url === uri && !canGoBack))) return 'load';
  if (url === uri) return 'refuse';

  const isAllowed = stayWithinApp ? pageAddress.test(url) : isURLOriginInWhitelist(url, allowedHosts);
  if (isAllowed) return disableNavigation ? 'goBack' : 'load';
  return unsafeAddress.test(url) ? 'refuse' : 'openOutside';
}
