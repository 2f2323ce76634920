import type { ApolloCache } from '@apollo/client';
import { readLinkList, watchLinkList } from '../cache/linkCache';
import { withCurrentPositions } from '../cache/shownLinks';
import { LinkStore } from './LinkStore';

let stopWatching: (() => void) | undefined;

/**
 * Keeps `LinkStore` equal to the confirmed list from now on; optimistic updates never reach it. Call it after each page:
 * signing out drops the cache's watches.
 */
export function syncLinkStore(cache: ApolloCache): void {
  const copyList = () => {
    const list = readLinkList(cache);
    if (list) LinkStore.getState().setLinks(withCurrentPositions(list.items));
  };
  pauseLinkStoreSync();
  stopWatching = watchLinkList(cache, copyList);
  copyList();
}

export function pauseLinkStoreSync(): void {
  stopWatching?.();
  stopWatching = undefined;
}
