import { isValueOf } from '@/api/enumeration';
import { Environment } from '@/core/settings/Environment';
import { parseUrl, parseWebUrl } from '@/core/urls';
import { HttpClient } from '@/services/http/HttpClient';
import { Media } from '@/services/media/Media';
import { isFetchableUrl } from '@/services/media/Upload';
import { LinkType } from '../constants';

const METADATA_FIELDS = ['ogTitle', 'title', 'thumbnail', 'image'] as const;

/** What a page says about itself. */
export type LinkMetadata = Partial<Record<(typeof METADATA_FIELDS)[number], string>>;

const ask = async (path: string, address: string): Promise<unknown> => {
  const { data } = await HttpClient.request({
    baseURL: Environment.LINK_INFO_ENDPOINT,
    url: path,
    params: { url: address },
    manualErrorHandlerFor: ['ALL'],
  });
  return data;
};

/** Which kind of link an address makes; a plain one when nobody can tell. */
export async function getLinkType(address: string): Promise<LinkType> {
  const type = await ask('/types', address).catch(() => undefined);
  return typeof type === 'string' && isValueOf(LinkType, type) ? type : LinkType.Classic;
}

export async function getLinkMetadata(address: string): Promise<LinkMetadata> {
  const answer = await ask('/metadata', address).catch(() => undefined);
  if (typeof answer !== 'object' || answer === null) return {};
  const fields = new Map<string, unknown>(Object.entries(answer));
  const metadata: LinkMetadata = {};
  for (const name of METADATA_FIELDS) {
    const value = fields.get(name);
    if (typeof value === 'string') metadata[name] = value;
  }
  return metadata;
}

export async function getLinkInfo(address: string): Promise<{ type: LinkType; metadata: LinkMetadata }> {
  const [type, metadata] = await Promise.all([getLinkType(address), getLinkMetadata(address)]);
  return { type, metadata };
}

export const getTitleFromMetadata = ({ ogTitle, title }: LinkMetadata): string =>
  ogTitle?.trim() || title?.trim() || '';

/** Where a short address finally leads; the address itself when that can't be found out, or is no page of the web. */
export async function getRedirectionUrl(address: string): Promise<string> {
  if (!parseWebUrl(address)) return address;
  const answer = await HttpClient.request({ url: address, skipAllErrorHandling: true }).catch(() => undefined);
  return answer && parseWebUrl(answer.url) ? answer.url : address;
}

/** Stores a copy of a page's picture and gives its address; nothing when there is none to be had safely. */
export async function uploadingLinkThumbnail(address: string | null | undefined): Promise<string | undefined> {
  const path = parseUrl(address)?.href;
  if (!path || !isFetchableUrl(path)) return undefined;
  return Media.uploadImage({ path, mime: '', source: 'external' });
}
