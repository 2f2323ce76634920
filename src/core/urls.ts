/** For events about a URL. A "mailto:", "tel:" or "sms:" URL is somebody's address or number, so only its scheme is left. */
export const withoutContact = (url: string): string => url.replace(/^((?:mailto|tel|sms):).*$/is, '$1');

/** Use before logging or tracking a URL that is opened: its query and fragment can contain tokens and user input. */
export const withoutQuery = (url: string): string => withoutContact(url).replace(/[?#].*$/s, '');

/** The same for every URL in a text. Reports of errors are sent through it. */
export const withoutUrlQueries = (text: string): string =>
  text.replace(/\b(mailto|tel|sms):\S*/gi, '$1:').replace(/\b([a-z][a-z\d+.-]*:\/\/[^\s?#]*)[?#]\S*/gi, '$1');

/** Returns undefined instead of throwing for an invalid URL. */
export const parseUrl = (text: string | null | undefined): URL | undefined =>
  text && URL.canParse(text) ? new URL(text) : undefined;

/** The host without a leading "www.". Null for an invalid URL. */
export const domainOf = (url: string | null | undefined): string | null =>
  parseUrl(url)?.hostname.replace(/^www\./, '') || null;

/** Returns undefined for anything but an http or https URL. */
export function parseWebUrl(text: string): URL | undefined {
  const url = parseUrl(text);
  return url && /^https?:$/.test(url.protocol) ? url : undefined;
}

/** Whether a text is a complete URL of a page. The URL parser alone would also accept "https:terms" and blanks. */
export const isWebUrl = (text: string): boolean =>
  /^https?:\/\/\S+$/i.test(text) && Boolean(parseWebUrl(text)?.hostname.includes('.'));

/** For display. Any other scheme stays, since the URL would mean something else without it. */
export const withoutHttps = (url: string): string => url.replace(/^https:\/\//, '');

export const withoutScheme = (url: string): string => url.replace(/^https?:\/\//i, '');

/** The host that a page's header shows in place of a title, or the whole URL if there is none. */
export function hostForDisplay(url: string): string {
  const [host] = withoutScheme(url)
    .replace(/^www\./i, '')
    .split('/');
  return host || url;
}

/** Whether a web view loads the URL itself. All other schemes belong to another app. */
export const isWebViewUrl = (url: string): boolean => /^(?:https?|about|data|blob):/i.test(url);
