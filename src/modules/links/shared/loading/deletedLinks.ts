import type { ApolloCache } from '@apollo/client';
import { createAccountStore, hookFor } from '@/core/stores';
import { evictLink, isListed, readLink } from '../cache/linkCache';
import { unlistedPlacementOf } from '../cache/UnlistedLinkStore';

/** The links that the app had loaded before they were deleted on the web. */
const DeletedLinkStore = createAccountStore<{ ids: readonly number[] }>(() => ({ ids: [] }));
const useDeletedLinkStore = hookFor(DeletedLinkStore);

/** Whether the confirmed cache has the link's place, in the list or on its own. */
export const isLoaded = (cache: ApolloCache, id: number): boolean =>
  isListed(cache, id) || (unlistedPlacementOf(id) !== undefined && readLink(cache, id) !== undefined);

/** For a link that neither list has any more, though nobody has deleted it here. */
export function forgetDeletedLink(cache: ApolloCache, id: number): void {
  if (evictLink(cache, id)) DeletedLinkStore.setState(({ ids }) => ({ ids: [...ids, id] }));
}

export const useIsDeletedOnWeb = (id: number): boolean => useDeletedLinkStore(({ ids }) => ids.includes(id));
