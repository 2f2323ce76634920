import { isWebUrl, parseUrl } from '@/core/urls';

/**
 * The URL of the page that a text names, in the form in which products are looked up: with a scheme and without a port.
 * Undefined if the text is no URL.
 */
export function validateUrl(text: string): string | undefined {
  const trimmed = text.trim();
  const complete = /^https?:\/\//i.test(trimmed) ? trimmed : `https://${trimmed}`;
  const url = isWebUrl(complete) ? parseUrl(complete) : undefined;
  // A host ends in a word. The parser takes "3.5" for an IP address, but it is something to search for.
  if (!url || url.username || url.password || !/\.[a-z][^.]*$/.test(url.hostname)) return undefined;
  url.port = '';
  return url.href;
}
