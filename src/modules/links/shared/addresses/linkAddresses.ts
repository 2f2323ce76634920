import { parseUrl } from '@/core/urls';

/** Short enough for a row: host and path, without "www." and the last slash. */
export function parseUrlForDisplay(address: string | null | undefined, fallback: string): string {
  if (!address) return fallback;
  const url = parseUrl(address);
  return url ? `${url.host.replace(/^www\./, '')}${url.pathname}`.replace(/\/$/, '') : address;
}

export const getUrlDomain = (address: string | null | undefined): string => parseUrl(address)?.hostname ?? '';
