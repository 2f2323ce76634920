import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { Environment } from '@/core/settings/Environment';
import { HttpClient } from '@/services/http/HttpClient';
import type { Link } from '../Link';
import { isExtensionLink } from './linkAppRules';
import type { LinkAppSettings } from './LinkAppSettings';
import { LinkAppSettingsStore } from './LinkAppSettingsStore';

const isSettings = (body: unknown): body is LinkAppSettings => typeof body === 'object' && body !== null;

/** On failure the HTTP client shows its error toast, and the settings are null. */
export async function fetchSettings(
  linkTypeId: string,
): Promise<[linkTypeId: string, settings: LinkAppSettings | null]> {
  const path = `/${encodeURIComponent(linkTypeId)}/settings.json`;
  const response = await HttpClient.request({ baseURL: Environment.LINK_TYPES_URL, url: path }).catch(() => undefined);
  return [linkTypeId, isSettings(response?.data) ? response.data : null];
}

/** Fetches the settings of the links' link apps, once per app. Failed requests are retried on the next call. */
export async function updateLinkAppSettingsStore(links: readonly Link[]): Promise<void> {
  const { getSettings, addNewSettings } = LinkAppSettingsStore.getState();
  const ids = new Set(links.filter(isExtensionLink).flatMap(({ context }) => context.linkTypeId || []));
  const missing = [...ids].filter((id) => !getSettings(id));
  if (missing.length === 0) return;
  try {
    const fetched = await Promise.all(missing.map(fetchSettings));
    addNewSettings(new Map(fetched.flatMap(([id, settings]) => (settings ? [[id, settings]] : []))));
  } catch (error) {
    CrashReporting.captureError(error);
  }
}
