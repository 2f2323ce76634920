import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { Environment } from '@/core/settings/Environment';
import { HttpClient } from '@/services/http/HttpClient';
import { LOOKUP_TIMEOUT } from '../constants';
import type { Link } from '../Link';
import { linksAndMembers } from '../rules/linksAndMembers';
import { isExtensionLink } from './linkAppRules';
import type { LinkAppSettings } from './LinkAppSettings';
import { LinkAppSettingsStore } from './LinkAppSettingsStore';

const isSettings = (body: unknown): body is LinkAppSettings => typeof body === 'object' && body !== null;

/** On failure the HTTP client shows its error toast, and the settings are null. */
export async function fetchSettings(
  linkTypeId: string,
): Promise<[linkTypeId: string, settings: LinkAppSettings | null]> {
  const path = `/${encodeURIComponent(linkTypeId)}/settings.json`;
  const request = { baseURL: Environment.LINK_TYPES_URL, url: path, timeout: LOOKUP_TIMEOUT };
  const response = await HttpClient.request(request).catch(() => undefined);
  return [linkTypeId, isSettings(response?.data) ? response.data : null];
}

const requests = new Map<string, Promise<LinkAppSettings | null>>();

/** A link app's settings, from the store or else fetched into it. Callers share a request that is in flight. */
export async function loadSettings(linkTypeId: string): Promise<LinkAppSettings | null> {
  const { getSettings, addNewSettings } = LinkAppSettingsStore.getState();
  const known = getSettings(linkTypeId) ?? requests.get(linkTypeId);
  if (known) return known;
  const request = fetchSettings(linkTypeId)
    .then(([id, settings]) => {
      if (settings) addNewSettings(new Map([[id, settings]]));
      return settings;
    })
    .catch((error: unknown) => {
      CrashReporting.captureError(error);
      return null;
    })
    .finally(() => requests.delete(linkTypeId));
  requests.set(linkTypeId, request);
  return request;
}

/** Loads the settings of all link apps among the links and their members. Failed requests are retried on the next call. */
export async function updateLinkAppSettingsStore(links: readonly Link[]): Promise<void> {
  const ids = linksAndMembers(links)
    .filter(isExtensionLink)
    .flatMap(({ context }) => context.linkTypeId || []);
  await Promise.all(ids.map(loadSettings));
}
