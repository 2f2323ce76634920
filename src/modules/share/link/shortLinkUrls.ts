import { Environment } from '@/core/settings/Environment';
import { parseUrl, parseWebUrl, withoutQuery } from '@/core/urls';
import { GateType, ShareOption } from '@/modules/links/shared/constants';

type Destination = {
  username: string;
  linkUrl?: string | null;
  id?: number;
  rules?: { gate?: { activeOrder?: readonly string[] | null } | null } | null;
  /** Without one, the link's locks decide. */
  shareOption?: ShareOption;
};

/** Where a link's short link leads: to the link's own URL, or to its anchor on the profile. */
export function buildDestinationUrl({ username, linkUrl, id, rules, shareOption }: Destination): string {
  const profileUrl = `${Environment.PROFILE_ENDPOINT}/${username}`;
  const ownUrl = toShareableUrl(linkUrl);
  const locks = rules?.gate?.activeOrder ?? [];
  // Visitors subscribe on the profile, so a direct link would bypass that lock.
  const isForSubscribers = locks.length === 1 && locks[0] === GateType.subscribed;

  if (shareOption === ShareOption.DIRECT && ownUrl) return withTracking(ownUrl);
  if (shareOption === ShareOption.TO_PROFILE || isForSubscribers)
    return withTracking(id ? `${profileUrl}#${id}` : profileUrl);
  return withTracking(ownUrl ?? profileUrl);
}

/** Which option leads to this URL. Undefined if none does, such as after the link's URL has changed. */
export function findShareOption(destinationUrl: string | undefined, destination: Destination): ShareOption | undefined {
  if (!destinationUrl) return undefined;
  const options = toShareableUrl(destination.linkUrl) ? Object.values(ShareOption) : [ShareOption.TO_PROFILE];
  const url = withoutTracking(destinationUrl);
  return options.find((shareOption) => withoutTracking(buildDestinationUrl({ ...destination, shareOption })) === url);
}

/** A link's URL with its scheme, https by default. Undefined unless it is a web, mailto, tel or sms URL. */
export function toShareableUrl(linkUrl: string | null | undefined): string | undefined {
  const text = linkUrl?.trim();
  if (!text) return undefined;
  // No dots in the scheme: "example.com:8080" is a host with a port.
  const url = /^[a-z][a-z\d+-]*:/i.test(text) ? text : `https://${text}`;
  return /^(https?|mailto|tel|sms):$/.test(parseUrl(url)?.protocol ?? '') ? url : undefined;
}

const TRACKING_PARAMETER = 'cv_utm_source';

/** Only web URLs are tracked: in any other the parameter would become part of the number or the message. */
function withTracking(destination: string): string {
  const url = parseWebUrl(destination);
  url?.searchParams.append(TRACKING_PARAMETER, 'cv_admin_share_link');
  return url?.href ?? destination;
}

export function withoutTracking(destination: string): string {
  const url = parseWebUrl(destination);
  url?.searchParams.delete(TRACKING_PARAMETER);
  return url?.href ?? destination;
}

/** Removes the scheme and its two slashes, for display. */
export const cleanUrl = (url: string): string => url.replace(/^(\w+:)?\/\//, '');

const pathAfterDirectories = /^(?:(?:https?|ftp):\/)?\/?[^:/\s]+(?:\/\w+)*\/([\w.-]+[^#?\s]+)/i;

/** The part of a short URL that the creator can change. */
export function parseShortPath(url: string | null | undefined): string | null {
  if (!url) return null;
  const base = `${Environment.CORVA_SERVICE_ENDPOINT}/`;
  if (url.startsWith(base)) return withoutQuery(url.slice(base.length)) || null;
  return pathAfterDirectories.exec(url)?.[1] ?? null;
}
