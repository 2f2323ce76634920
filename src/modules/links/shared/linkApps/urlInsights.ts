import { isValueOf } from '@/api/enumeration';
import { Environment } from '@/core/settings/Environment';
import { HttpClient } from '@/services/http/HttpClient';
import { LinkType, LOOKUP_TIMEOUT } from '../constants';

/** The link type that a plain URL should get, and the link app that handles it. */
export type UrlInsight = { linkType: LinkType; typeId?: string };

/** Null if the service knows nothing about the URL. Undefined on failure, for which the HTTP client shows its toast. */
export async function fetchURLInsights(url: string): Promise<UrlInsight | null | undefined> {
  try {
    const path = `/v1/${encodeURIComponent(url)}`;
    const { data } = await HttpClient.request({
      baseURL: Environment.URL_INSIGHTS_ENDPOINT,
      url: path,
      timeout: LOOKUP_TIMEOUT,
    });
    return Array.isArray(data) ? toInsight(data[0]) : undefined;
  } catch {
    return undefined;
  }
}

function toInsight(entry: unknown): UrlInsight | null {
  if (typeof entry !== 'object' || entry === null || !('linkType' in entry)) return null;
  const { linkType } = entry;
  if (typeof linkType !== 'string' || !isValueOf(LinkType, linkType)) return null;
  return { linkType, typeId: 'typeId' in entry && typeof entry.typeId === 'string' ? entry.typeId : undefined };
}
