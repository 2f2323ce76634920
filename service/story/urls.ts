export type Verdict = 'safe' | 'sensitive' | 'unsafe';

const isInDomain = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

const LOOPBACK = new Set(['localhost', '127.0.0.1', '[::1]']);

/** Whether a URL's host is this machine. */
export const isLoopback = (hostname: string): boolean => LOOPBACK.has(hostname);

/** Parses a URL as creators type it: the scheme defaults to https. */
export function parseUrl(input: string): URL | undefined {
  const text = input.trim();
  const withScheme = /^[a-z][a-z+-]*:/i.test(text) ? text : `https://${text}`;
  return URL.canParse(withScheme) ? new URL(withScheme) : undefined;
}

/** The URL that a visitor is sent to. Undefined unless it is a web, mailto, sms or tel URL. */
export function destinationOf(input: string): string | undefined {
  const url = parseUrl(input);
  if (!url) return undefined;
  const isPage = isWebUrl(url.href) && url.hostname.includes('.');
  return isPage || ['mailto:', 'sms:', 'tel:'].includes(url.protocol) ? url.href : undefined;
}

/** Fake moderation: two reserved domains represent all unsafe and all sensitive URLs. */
export function moderateUrl(url: string): Verdict {
  const hostname = parseUrl(url)?.hostname ?? '';
  if (isInDomain(hostname, 'unsafe.example')) return 'unsafe';
  return isInDomain(hostname, 'sensitive.example') ? 'sensitive' : 'safe';
}

/** Only http and https, which rules out URLs that run code, such as "javascript:". */
export const isWebUrl = (url: string): boolean =>
  URL.canParse(url) && ['http:', 'https:'].includes(new URL(url).protocol);
