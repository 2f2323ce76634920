import type { ApolloCache } from '@apollo/client';
import { readLink } from '../linkCache';
import { LinkStore } from '../LinkStore';

/** The store takes what the service has confirmed, so a refused change never gets there. */
export function keepLinkInStore(cache: ApolloCache, id: number): void {
  const link = readLink(cache, id);
  if (link) LinkStore.getState().updateLink(link);
}
