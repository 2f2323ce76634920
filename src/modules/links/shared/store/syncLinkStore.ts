import type { ApolloCache } from '@apollo/client';
import { accountChanged, sessionEnded } from '@/core/session/moments';
import { readLinkList, watchLinkList } from '../cache/linkCache';
import { placedLinks } from '../cache/shownLinks';
import { LinkStore } from './LinkStore';

let stopWatching: (() => void) | undefined;

/** Keeps `LinkStore` equal to the confirmed list from now on. Optimistic updates never reach it. */
export function syncLinkStore(cache: ApolloCache): void {
  stopWatching ??= watchLinkList(cache, () => {
    const list = readLinkList(cache);
    if (list) LinkStore.getState().setLinks(placedLinks(list.items));
  });
}

// Clearing the cache can drop its watches, so the next account's first page starts a new one.
function stop(): void {
  stopWatching?.();
  stopWatching = undefined;
}
sessionEnded.register(stop);
accountChanged.register(stop);
