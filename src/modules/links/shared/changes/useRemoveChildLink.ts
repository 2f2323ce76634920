import { useCallback } from 'react';
import { RemoveChildLinkDocument } from '../../../../api/generated/operations';
import type { RemoveChildLinkMutationVariables } from '../../../../api/generated/types';
import { withLinkAt } from '../linkOrder';
import { tellNotMoved } from './linkFailures';
import { rearranging } from './rearranging';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Takes a link out of its collection and puts it onto the page itself. */
export function useRemoveChildLink() {
  const save = useSaveLinkChange();
  const removeChildLink = useCallback(
    (variables: RemoveChildLinkMutationVariables) =>
      save({
        mutation: RemoveChildLinkDocument,
        variables,
        ...rearranging(withLinkAt(variables.input.childId, variables.input.position)),
        onFailed: tellNotMoved,
      }),
    [save],
  );
  return { removeChildLink };
}
