import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import {
  AddCommerceUgcContentToStorefrontPostDocument,
  DeleteCommerceUgcContentFromStorefrontPostDocument,
} from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { readPost } from '../groups/postRequests';
import { useSaveShopChange } from '../storefront/useSaveShopChange';
import { addMedia, removeMedia } from './postMedia';
import { changesBetween, placeIn, type Selection } from './selection';

/** Saves which photos and videos a post shows. Media that arrived meanwhile, such as from the web, stay. */
export function useUpdateUgcInPost(postId: string | undefined) {
  const { cache } = useApolloClient();
  const save = useSaveShopChange();
  return useCallback(
    async (before: Selection, after: Selection): Promise<void> => {
      const { removed, added } = changesBetween(before, after);
      if (!postId || (removed.length === 0 && added.length === 0)) return;
      const post = { accountUuid: selectedAccountUuid(), postId };
      const stored = (target: ApolloCache) => readPost(target, postId)?.ugcContent ?? [];

      // The queue sends the second only after the first has ended: each response carries the post's media as a whole.
      // New media first, and nothing is removed if they are refused: a post whose media are all replaced is never without
      // any.
      const adding = save({
        name: 'useAddCommerceUgcContentToStorefrontPostMutation',
        mutation: AddCommerceUgcContentToStorefrontPostDocument,
        variables: () => ({
          input: { ...post, ugcContent: added.filter((item) => !placeIn(stored(cache), item)) },
        }),
        optimisticUpdate: (target) => addMedia(target, postId, added),
        recoverResponse(refetched) {
          const addCommerceUgcContentToStorefrontPost = readPost(refetched, postId);
          const isThere = added.every((item) => placeIn(stored(refetched), item));
          return isThere && addCommerceUgcContentToStorefrontPost
            ? { addCommerceUgcContentToStorefrontPost }
            : undefined;
        },
      });
      await save({
        dependsOn: adding,
        name: 'useDeleteCommerceUgcContentFromStorefrontPostMutation',
        mutation: DeleteCommerceUgcContentFromStorefrontPostDocument,
        variables: () => ({
          input: { ...post, ugcIds: stored(cache).flatMap((item) => (placeIn(removed, item) ? item.id : [])) },
        }),
        optimisticUpdate: (target) => removeMedia(target, postId, removed),
        recoverResponse(refetched) {
          const deleteCommerceUgcContentFromStorefrontPost = readPost(refetched, postId);
          const isGone = !stored(refetched).some((item) => placeIn(removed, item));
          return isGone && deleteCommerceUgcContentFromStorefrontPost
            ? { deleteCommerceUgcContentFromStorefrontPost }
            : undefined;
        },
      });
    },
    [cache, postId, save],
  );
}
