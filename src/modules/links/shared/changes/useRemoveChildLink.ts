import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { RemoveChildLinkDocument } from '@/api/generated/operations';
import type { RemoveChildLinkMutationVariables } from '@/api/generated/types';
import { withLinkAt } from '../cache/linkOrder';
import { linkMove } from './linkMove';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Moves a link out of its collection to the top level. */
export function useRemoveChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const removeChildLink = useCallback(
    ({ input: { childId, position } }: RemoveChildLinkMutationVariables) => {
      const move = linkMove(cache, { id: childId, position }, (to) => withLinkAt(childId, to));
      return save({
        mutation: RemoveChildLinkDocument,
        variables: () => ({ input: { childId, position: move.positionToSend() } }),
        ...move.options,
        recoverResponse: () => {
          const link = move.readMovedLink();
          return link && { removeChildLink: link };
        },
      });
    },
    [cache, save],
  );
  return { removeChildLink };
}
