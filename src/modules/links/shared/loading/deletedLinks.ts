import type { ApolloCache } from '@apollo/client';
import { useEffect } from 'react';
import { createAccountStore, hookFor } from '@/core/stores';
import { evictLink, isListed, readLink } from '../cache/linkCache';
import { unlistedPlacementOf } from '../cache/UnlistedLinkStore';

/** The links that the app had loaded before they were deleted on the web. */
const DeletedLinkStore = createAccountStore<{ ids: readonly number[] }>(() => ({ ids: [] }));
const useDeletedLinkStore = hookFor(DeletedLinkStore);

/** The links that have a screen of their own, which says itself that its link is gone. */
const openIds: number[] = [];

export const hasOwnScreen = (id: number): boolean => openIds.includes(id);

/** Whether the confirmed cache has the link's place, in the list or on its own. */
export const isLoaded = (cache: ApolloCache, id: number): boolean =>
  isListed(cache, id) || (unlistedPlacementOf(id) !== undefined && readLink(cache, id) !== undefined);

/** For a link that neither list has any more, though nobody has deleted it here. */
export function forgetDeletedLink(cache: ApolloCache, id: number): void {
  if (evictLink(cache, id)) DeletedLinkStore.setState(({ ids }) => ({ ids: [...ids, id] }));
}

/** For the screen of one link. */
export function useIsDeletedOnWeb(id: number): boolean {
  useEffect(() => {
    openIds.push(id);
    return () => void openIds.splice(openIds.indexOf(id), 1);
  }, [id]);
  return useDeletedLinkStore(({ ids }) => ids.includes(id));
}
