import type { LinkMember } from '../Link';
import { LinkStore } from '../store/LinkStore';
import { getTransformedLink } from './linkPayload';
import { goldenLinkEvents } from './useTrackGoldenLinkEvent';

/** Tells that the user takes a link off the page. A row isn't drawn anew when it moves, so the store says where it stands. */
export function trackRemoval(action: 'Archived' | 'Deleted', link: LinkMember): void {
  const { position } = LinkStore.getState().getLink(link.id) ?? link;
  goldenLinkEvents.trackLinkRemoved(action, getTransformedLink({ ...link, position }));
}
