import { isWebViewUrl, parseWebUrl } from '@/core/urls';
import type { PageRequest } from '@/platform/WebView.types';

/** Opened externally, these schemes could run code or read files, so a page may never open them. */
const unsafeSchemes = /^\s*(?:javascript|data|file|blob|intent):/i;

/** Whether the URL is on one of the hosts or a subdomain: "corvessa.com" also matches "go.corvessa.com". */
export function isURLOriginInWhitelist(rawUrl: string, hosts: readonly string[]): boolean {
  const url = parseWebUrl(rawUrl);
  return url !== undefined && hosts.some((host) => url.host === host || url.hostname.endsWith(`.${host}`));
}

export type LoadSettings = {
  uri: string;
  allowedHosts: readonly string[];
  stayWithinApp: boolean;
  disableNavigation: boolean;
  isIos: boolean;
};

/** How to handle a navigation request of the page. */
export type LoadDecision = 'load' | 'refuse' | 'goBack' | 'openOutside';

export function decideLoad({ url, isTopFrame, canGoBack }: PageRequest, settings: LoadSettings): LoadDecision {
  const { uri, allowedHosts, stayWithinApp, disableNavigation, isIos } = settings;
  // iOS also reports the initial load and every iframe as a navigation request.
  if (isIos && (!isTopFrame || (url === uri && !canGoBack))) return 'load';
  if (url === uri && !(stayWithinApp && canGoBack)) return 'refuse';

  const isAllowed = stayWithinApp ? isWebViewUrl(url) : isURLOriginInWhitelist(url, allowedHosts);
  if (isAllowed) return disableNavigation ? 'goBack' : 'load';
  return unsafeSchemes.test(url) ? 'refuse' : 'openOutside';
}
