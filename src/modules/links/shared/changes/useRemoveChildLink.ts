/*
 * Takes a member out of its collection, either to a given top-level position or to the place of
 * the collection itself. `linkMove` supplies the position to send, the shared save options and the
 * moved link, from which a lost response is rebuilt.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { RemoveChildLinkDocument } from '@/api/generated/operations';
import type { RemoveChildLinkMutationVariables } from '@/api/generated/types';
import { withLinkAt } from '../cache/linkOrder';
import { readParentCollection } from '../cache/readParentCollection';
import { linkMove } from './linkMove';
import { useSaveLinkChange, type FailureOptions } from './useSaveLinkChange';

/** Moves a link out of its collection to the top level. */
export function useRemoveChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const removeChildLink = useCallback(
    ({ input: { childId, position } }: RemoveChildLinkMutationVariables, options?: FailureOptions) => {
      const move = linkMove(cache, { id: childId, position }, (to) => withLinkAt(childId, to));
      return save({
        mutation: RemoveChildLinkDocument,
        // A function, so the position is worked out when the variables are asked for, not when the
        // move is requested.
        variables: () => ({ input: { childId, position: move.positionToSend() } }),
        ...move.options,
        ...options,
        recoverResponse: () => {
          const link = move.readMovedLink();
          return link && { removeChildLink: link };
        },
      });
    },
    [cache, save],
  );

  /** Places the link directly above its collection, or first if that isn't loaded. */
  const leaveCollection = useCallback(
    (childId: number, options?: FailureOptions) => {
      // With the collection at position 3, the link takes 3 and the collection slides to 4. The
      // collection has to be looked up before the move, while the link is still its member.
      const position = readParentCollection(cache, childId)?.position ?? 0;
      return removeChildLink({ input: { childId, position } }, options);
    },
    [cache, removeChildLink],
  );

  return { removeChildLink, leaveCollection };
}
