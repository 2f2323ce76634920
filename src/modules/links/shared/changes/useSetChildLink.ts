import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { SetChildLinkDocument } from '@/api/generated/operations';
import type { SetChildLinkMutationVariables } from '@/api/generated/types';
import { withLinkInCollection } from '../cache/linkOrder';
import { moving } from './moving';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Puts a link into a collection, from the page or from another collection. */
export function useSetChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const setChildLink = useCallback(
    ({ input: { parentId, childId, position } }: SetChildLinkMutationVariables) => {
      const moveTo = (to: number) => withLinkInCollection(parentId, childId, to);
      const { positionToSend, steps } = moving(cache, { id: childId, parentId, position }, moveTo);
      return save({
        mutation: SetChildLinkDocument,
        variables: () => ({ input: { parentId, childId, position: positionToSend() } }),
        ...steps,
      });
    },
    [cache, save],
  );
  return { setChildLink };
}
