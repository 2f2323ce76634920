import type { LinkMember } from '../Link';
import { LinkStore } from '../store/LinkStore';
import { getTransformedLink } from './linkPayload';
import { goldenLinkEvents } from './useTrackGoldenLinkEvent';

/**
 * Tracks that a link is archived or deleted. Rows don't re-render when they move, so `link.position` may be stale and
 * the position is read from the store.
 */
export function trackRemoval(action: 'Archived' | 'Deleted', link: LinkMember): void {
  const { position } = LinkStore.getState().getLink(link.id) ?? link;
  goldenLinkEvents.trackLinkRemoved(action, getTransformedLink({ ...link, position }));
}
