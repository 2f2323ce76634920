import type { SavedChange } from '@/services/graphql/saveChange';
import type { LinkMember } from '../Link';
import { LinkStore } from '../store/LinkStore';
import { linkEvents } from './linkEvents';
import { getTransformedLink } from './linkPayload';

/**
 * Call it before a link is archived or deleted: it describes the link as it is now, and returns a function that tracks
 * the removal if it was saved. Rows don't re-render when they move, so `link.position` may be stale and the position is
 * read from the store.
 */
export function trackRemoval(action: 'Archived' | 'Deleted', link: LinkMember) {
  const { position } = LinkStore.getState().getLink(link.id) ?? link;
  const payload = getTransformedLink({ ...link, position });
  return ({ data }: SavedChange<unknown>): void => {
    if (data) linkEvents.trackLinkRemoved(action, payload);
  };
}
