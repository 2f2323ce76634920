import { parseAddress } from '@/core/addresses';

/** Short enough for a row: host and path, without "www." and the last slash. */
export function parseUrlForDisplay(address: string | null | undefined, fallback: string): string {
  if (!address) return fallback;
  const url = parseAddress(address);
  return url ? `${url.host.replace(/^www\./, '')}${url.pathname}`.replace(/\/$/, '') : address;
}

export const getUrlDomain = (address: string | null | undefined): string => parseAddress(address)?.hostname ?? '';
