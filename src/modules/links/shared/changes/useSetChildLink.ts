import { useCallback } from 'react';
import { SetChildLinkDocument } from '../../../../api/generated/operations';
import type { SetChildLinkMutationVariables } from '../../../../api/generated/types';
import { withLinkInCollection } from '../linkOrder';
import { tellNotMoved } from './linkFailures';
import { rearranging } from './rearranging';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Puts a link into a collection, from the page or from another collection. */
export function useSetChildLink() {
  const save = useSaveLinkChange();
  const setChildLink = useCallback(
    (variables: SetChildLinkMutationVariables) => {
      const { parentId, childId, position } = variables.input;
      return save({
        mutation: SetChildLinkDocument,
        variables,
        ...rearranging(withLinkInCollection(parentId, childId, position)),
        onFailed: tellNotMoved,
      });
    },
    [save],
  );
  return { setChildLink };
}
