import { parseUrl } from '@/core/urls';
import type { LinkMember } from '../Link';

/** Shortens a URL to its host and path, without "www." and the trailing slash. */
export function parseUrlForDisplay(url: string | null | undefined, fallback: string): string {
  if (!url) return fallback;
  const parsed = parseUrl(url);
  return parsed ? `${parsed.host.replace(/^www\./, '')}${parsed.pathname}`.replace(/\/$/, '') : url;
}

/** Names a link in texts about it. Empty if it has neither a title nor a URL. */
export const titleOrUrl = ({ title, url }: Pick<LinkMember, 'title' | 'url'>): string =>
  title || parseUrlForDisplay(url, '');

export const getUrlDomain = (url: string | null | undefined): string => parseUrl(url)?.hostname ?? '';
