/*
 * Puts a link into a collection at a given position, with `linkMove` providing the cache change,
 * the position to send and the evidence for recovering a lost response.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { SetChildLinkDocument } from '@/api/generated/operations';
import type { SetChildLinkMutationVariables } from '@/api/generated/types';
import { withLinkInCollection } from '../cache/linkOrder';
import { linkMove } from './linkMove';
import { useSaveLinkChange, type FailureOptions } from './useSaveLinkChange';

/** Moves a link into a collection, from the top level or from another collection. */
export function useSetChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const setChildLink = useCallback(
    ({ input: { parentId, childId, position } }: SetChildLinkMutationVariables, options?: FailureOptions) => {
      // Takes the index as an argument instead of using `position` directly, which leaves it to
      // `linkMove` to say where the link goes.
      const moveTo = (to: number) => withLinkInCollection(parentId, childId, to);
      const move = linkMove(cache, { id: childId, parentId, position }, moveTo);
      return save({
        mutation: SetChildLinkDocument,
        variables: () => ({ input: { parentId, childId, position: move.positionToSend() } }),
        ...move.options,
        ...options,
        // Stands after both spreads, so neither can replace it. A caller's `onFailed`, in
        // contrast, overrides one from the move.
        recoverResponse: () => {
          const link = move.readMovedLink();
          return link && { setChildLink: link };
        },
      });
    },
    [cache, save],
  );
  return { setChildLink };
}
