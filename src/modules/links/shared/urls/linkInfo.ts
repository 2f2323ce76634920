import { isValueOf } from '@/api/enumeration';
import { Environment } from '@/core/settings/Environment';
import { parseUrl, parseWebUrl } from '@/core/urls';
import { HttpClient } from '@/services/http/HttpClient';
// Brings in the uploader, so code of the first screen mustn't import this file.
import { Media } from '@/services/media/Media';
import { isFetchableUrl } from '@/services/media/Upload';
import { LinkType, LOOKUP_TIMEOUT } from '../constants';

const METADATA_FIELDS = ['ogTitle', 'title', 'thumbnail', 'image'] as const;

/** A web page's title and image, from its meta tags. */
export type LinkMetadata = Partial<Record<(typeof METADATA_FIELDS)[number], string>>;

const fetchLinkInfo = async (path: string, url: string): Promise<unknown> => {
  const { data } = await HttpClient.request({
    baseURL: Environment.LINK_INFO_ENDPOINT,
    url: path,
    params: { url },
    timeout: LOOKUP_TIMEOUT,
    manualErrorHandlerFor: ['ALL'],
  });
  return data;
};

/** Detects a URL's link type. Undefined if the service doesn't answer, which says nothing about the URL. */
export async function detectLinkType(url: string): Promise<LinkType | undefined> {
  const type = await fetchLinkInfo('/types', url).catch(() => undefined);
  // Anything but a single word comes from something in between, such as a network's login page.
  if (typeof type !== 'string' || !/^\w+$/.test(type)) return undefined;
  return isValueOf(LinkType, type) ? type : LinkType.Classic;
}

export async function getLinkMetadata(url: string): Promise<LinkMetadata> {
  const response = await fetchLinkInfo('/metadata', url).catch(() => undefined);
  if (typeof response !== 'object' || response === null) return {};
  const fields = new Map<string, unknown>(Object.entries(response));
  const metadata: LinkMetadata = {};
  for (const name of METADATA_FIELDS) {
    const value = fields.get(name);
    if (typeof value === 'string') metadata[name] = value;
  }
  return metadata;
}

export async function getLinkInfo(url: string): Promise<{ type: LinkType | undefined; metadata: LinkMetadata }> {
  const [type, metadata] = await Promise.all([detectLinkType(url), getLinkMetadata(url)]);
  return { type, metadata };
}

export const getTitleFromMetadata = ({ ogTitle, title }: LinkMetadata): string =>
  ogTitle?.trim() || title?.trim() || '';

/** Follows a URL's redirects. Returns the URL itself if the request fails or either end isn't a web URL. */
export async function getRedirectionUrl(url: string): Promise<string> {
  if (!parseWebUrl(url)) return url;
  const response = await HttpClient.request({ url, timeout: LOOKUP_TIMEOUT, skipAllErrorHandling: true }).catch(
    () => undefined,
  );
  return response && parseWebUrl(response.url) ? response.url : url;
}

/** Uploads a copy of a remote image and returns the copy's URL. Undefined if the source isn't safe to fetch. */
export async function uploadingLinkThumbnail(url: string | null | undefined): Promise<string | undefined> {
  const path = parseUrl(url)?.href;
  if (!path || !isFetchableUrl(path)) return undefined;
  return Media.uploadImage({ path, mime: '', source: 'external' });
}
