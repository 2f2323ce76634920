import { useCallback } from 'react';
import { ReorderChildLinkDocument } from '../../../../api/generated/operations';
import type { ReorderChildLinkMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { withMemberAt } from '../linkOrder';
import { tellNotMoved } from './linkFailures';
import { rearranging } from './rearranging';

/** Moves a link to another place in its collection. */
export function useReorderChildLink() {
  const save = useSaveChange();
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
