import { parseUrl } from '@/core/urls';

/** Shortens a URL to its host and path, without "www." and the trailing slash. */
export function parseUrlForDisplay(url: string | null | undefined, fallback: string): string {
  if (!url) return fallback;
  const parsed = parseUrl(url);
  return parsed ? `${parsed.host.replace(/^www\./, '')}${parsed.pathname}`.replace(/\/$/, '') : url;
}

export const getUrlDomain = (url: string | null | undefined): string => parseUrl(url)?.hostname ?? '';
