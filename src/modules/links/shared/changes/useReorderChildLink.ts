import { useCallback } from 'react';
import { ReorderChildLinkDocument } from '../../../../api/generated/operations';
import type { ReorderChildLinkMutationVariables } from '../../../../api/generated/types';
import { withMemberAt } from '../linkOrder';
import { tellNotMoved } from './linkFailures';
import { rearranging } from './rearranging';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Moves a link to another place in its collection. */
export function useReorderChildLink() {
  const save = useSaveLinkChange();
  const reorderChildLink = useCallback(
    ({ variables }: { variables: ReorderChildLinkMutationVariables }) =>
      save({
        mutation: ReorderChildLinkDocument,
        variables,
        ...rearranging(withMemberAt(variables.input.childId, variables.input.position)),
        onFailed: tellNotMoved,
      }),
    [save],
  );
  return { reorderChildLink };
}
