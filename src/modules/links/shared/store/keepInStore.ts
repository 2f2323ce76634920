import type { ApolloCache } from '@apollo/client';
import { readLink, readLinkList } from '../cache/linkCache';
import { placedLinks } from '../cache/shownLinks';
import { LinkStore } from './LinkStore';

// The store takes what the service has confirmed, so a refused change never gets there.

export function keepLinkInStore(cache: ApolloCache, id: number): void {
  const link = readLink(cache, id);
  const stored = LinkStore.getState().getLink(id);
  if (link && stored) LinkStore.getState().updateLink({ ...link, position: stored.position });
}

export function keepListInStore(cache: ApolloCache): void {
  const list = readLinkList(cache);
  if (list) LinkStore.getState().setLinks(placedLinks(list.items));
}
