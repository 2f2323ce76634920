import { getLogger } from '@/core/monitoring/Logger';
import { appLinks } from '@/core/settings/appLinks';
import { Environment } from '@/core/settings/Environment';
import { clickTrackingHost } from '@/core/settings/publicSite';
import { parseUrl, withoutQuery } from '@/core/urls';
import { withTimeout } from '@/core/withTimeout';
import { app } from '@/platform/device';
import { unmonitoredFetch } from '@/platform/unmonitoredFetch';
import type { Destination } from './DeeplinkRouteMap';

export type LinkMetadata = { path: string; queryParameters: Readonly<Record<string, string>> };

const ownSchemes = ['corvessa', app.id.toLowerCase()].map((scheme) => `${scheme}://`);

/** Parses a deep link into its path and query. Undefined unless it is one of the service's own URLs. */
export async function getLinkMetadata(link: string): Promise<LinkMetadata | undefined> {
  const parsed = parseUrl(parseUrlOrUrlScheme(link));
  if (!parsed || !(isClickTracked(parsed) || parseOwnUrl(parsed))) return undefined;
  const url = isClickTracked(parsed) ? await unwrap(parsed) : parsed;
  const original = url?.searchParams.get('$original_url');
  return original ? parseOwnUrl(parseUrl(parseUrlOrUrlScheme(original))) : parseOwnUrl(url);
}

/** Rewrites a URL with one of the app's schemes to the same path on the public site. */
export function parseUrlOrUrlScheme(link: string): string {
  const scheme = ownSchemes.find((known) => link.toLowerCase().startsWith(known));
  return scheme ? appLinks.CORVESSA_HOME + link.slice(scheme.length) : link;
}

/** Nobody expects a screen to open long after the press. */
const UNWRAP_TIMEOUT_MS = 15_000;

const isClickTracked = ({ protocol, host }: URL): boolean => protocol === 'https:' && host === clickTrackingHost;

async function unwrap(url: URL): Promise<URL | undefined> {
  const href = url.href;
  try {
    return parseUrl((await withTimeout(unmonitoredFetch(href), UNWRAP_TIMEOUT_MS)).url);
  } catch (error) {
    const reason = error instanceof Error ? error.message : '';
    getLogger().warning(`Error unwrapping url from universal click tracker link ${withoutQuery(href)} \n ${reason}`);
    return url;
  }
}

function parseOwnUrl(url: URL | undefined): LinkMetadata | undefined {
  const path = url && pathWithinSite(url);
  if (path === undefined) return undefined;
  return { path, queryParameters: path ? Object.fromEntries(url?.searchParams ?? []) : {} };
}

/** Undefined for other sites: their URLs must never open a screen, even if the path matches. */
function pathWithinSite(url: URL): string | undefined {
  const site = sites().find(({ host, pathname }) => url.host === host && `${url.pathname}/`.startsWith(pathname));
  return site && canonical(url.pathname.slice(site.pathname.length));
}

const sites = (): URL[] =>
  [
    appLinks.CORVESSA_HOME,
    appLinks.CORVESSA_HOME.replace('://', '://www.'),
    `${Environment.PROFILE_ENDPOINT}/`,
  ].flatMap((href) => parseUrl(href) ?? []);

const segmentsOf = (path: string): string[] => path.split('/').filter(Boolean);
const canonical = (path: string): string =>
  segmentsOf(path)
    .map((segment) => `/${segment}`)
    .join('');

/** The first template that matches the whole path. A placeholder matches one segment. */
export function findDeeplinkMapKeyForPath(table: Readonly<Record<string, unknown>>, path: string): string | undefined {
  const segments = segmentsOf(path);
  return Object.keys(table).find((template) => {
    const parts = segmentsOf(template);
    return (
      parts.length === segments.length && parts.every((part, index) => part.startsWith(':') || part === segments[index])
    );
  });
}

export function extractDynamicParametersFromTemplateString(template: string, path: string): Record<string, string> {
  const segments = segmentsOf(path);
  return Object.fromEntries(
    segmentsOf(template).flatMap((part, index) =>
      part.startsWith(':') ? [[part.slice(1), safeDecode(segments[index] ?? '')]] : [],
    ),
  );
}

function safeDecode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** Matches the longest prefix of the path that has a route, and ignores the rest. */
export function findBestRouteForPath(
  table: Readonly<Record<string, Destination>>,
  path: string,
): { destination: Destination; parameters: Record<string, string> } | undefined {
  const segments = segmentsOf(path);
  const prefixes = segments.map((_, index) => `/${segments.slice(0, index + 1).join('/')}`);
  const matches = prefixes.flatMap((prefix) => {
    const template = prefix in table ? prefix : findDeeplinkMapKeyForPath(table, prefix);
    const destination = template && table[template];
    return destination
      ? [{ destination, parameters: extractDynamicParametersFromTemplateString(template, prefix) }]
      : [];
  });
  return matches.at(-1);
}
