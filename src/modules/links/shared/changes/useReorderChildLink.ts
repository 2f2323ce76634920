/*
 * Moves a member within its collection: the cached order and the position sent both come from one
 * `linkMove`, which also finds the moved link again if the response is lost.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { ReorderChildLinkDocument } from '@/api/generated/operations';
import type { ReorderChildLinkMutationVariables } from '@/api/generated/types';
import { withMemberAt } from '../cache/linkOrder';
import { readParentCollection } from '../cache/readParentCollection';
import { linkMove } from './linkMove';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Moves a link to another position in its collection. */
export function useReorderChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const reorderChildLink = useCallback(
    ({ variables }: { variables: ReorderChildLinkMutationVariables }) => {
      const { childId, position } = variables.input;
      // The mutation names only the child, so the collection is looked up in the cache. `parentId`
      // is undefined if none is found there.
      const drop = { id: childId, parentId: readParentCollection(cache, childId)?.id, position };
      const move = linkMove(cache, drop, (to) => withMemberAt(childId, to));
      return save({
        mutation: ReorderChildLinkDocument,
        variables: () => ({ input: { childId, position: move.positionToSend() } }),
        ...move.options,
        // Without a moved link to read, this gives undefined and no response is recovered.
        recoverResponse: () => {
          const link = move.readMovedLink();
          return link && { reorderChildLink: link };
        },
      });
    },
    [cache, save],
  );
  return { reorderChildLink };
}
