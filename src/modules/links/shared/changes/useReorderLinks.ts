import { useCallback } from 'react';
import { ReorderLinksDocument } from '../../../../api/generated/operations';
import type { ReorderLinksMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { rearrangeLinks } from '../linkCache';
import { inOrderOf, withLinkAt } from '../linkOrder';
import { tellNotMoved } from './linkFailures';
import { rearranging } from './rearranging';

/** Moves a link to another place on the page. */
export function useReorderLinks() {
  const save = useSaveChange();
  const reorderLinks = useCallback(
    (variables: ReorderLinksMutationVariables) =>
      save({
        mutation: ReorderLinksDocument,
        variables,
        // The answer holds every link of the page whole, and only their order is new.
        fetchPolicy: 'no-cache',
        ...rearranging(withLinkAt(variables.id, variables.destination)),
        settle: (cache, { reorderLinks: answer }) => {
          if (answer) rearrangeLinks(cache, inOrderOf(answer.items));
        },
        onFailed: tellNotMoved,
      }),
    [save],
  );
  return { reorderLinks };
}
