/*
 * Reports a newly added link in a fixed order: the link app event, then the creation, then, if the
 * link is live, its going live and its activation. The schema events share one payload, so they
 * describe the link identically.
 */
import { EventTracking } from '@/eventTracking/EventTracking';
import { LinkType } from '../constants';
import type { Link } from '../Link';
import { getUrlDomain } from '../urls/linkUrls';
import { linkEvents } from './linkEvents';
import { getTransformedLink } from './linkPayload';
import { trackLinkLive } from './trackLinkLive';

type Origin = {
  /** The type that the creator asked for, before the URL was looked up. */
  requestedType?: LinkType;
  /** As it was sent. Only link apps keep it in their record. */
  linkTypeId?: string | null;
  source?: string;
  sourcePosition?: number;
};

export function trackLinkAdded(link: Link, origin: Origin = {}): void {
  const { requestedType, source = '', sourcePosition = 0 } = origin;
  // Also replaces the payload's `platform`, so without an id in `origin` that is empty, even if
  // the link's context has one.
  const linkAppId = origin.linkTypeId ?? '';
  const urlDomain = getUrlDomain(link.url);
  const payload = {
    ...getTransformedLink(link),
    platform: linkAppId,
    urlDomain,
    creationMethod: 'Entered URL' as const,
  };
  EventTracking.trackEvent('AdminLinkAppAdded', {
    linkAppId,
    linkAppType: link.type ?? '',
    linkId: link.id,
    defaultBehavior: (link.context && 'embedOption' in link.context && link.context.embedOption) || '',
    source,
    sourcePosition,
    url: payload.url,
    urlDomain,
  });
  linkEvents.trackLinkCreated('Links Builder', payload);
  // An inactive copy is never live, so this passes only for an active, valid link.
  if (!trackLinkLive({ ...link, active: false }, link)) return;
  // Requested as Classic but stored as `SpotifySong` gives true; without a requested type it is
  // false.
  linkEvents.trackLinkActivated(payload, requestedType === LinkType.Classic && link.type !== LinkType.Classic);
}
