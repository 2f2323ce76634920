import { useCallback } from 'react';
import { ReorderLinksDocument } from '../../../../api/generated/operations';
import type { ReorderLinksMutationVariables } from '../../../../api/generated/types';
import { rearrangeLinks } from '../linkCache';
import { inOrderOf, withLinkAt } from '../linkOrder';
import { tellNotMoved } from './linkFailures';
import { rearranging } from './rearranging';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Moves a link to another place on the page. */
export function useReorderLinks() {
  const save = useSaveLinkChange();
  const reorderLinks = useCallback(
    (variables: ReorderLinksMutationVariables) => {
      const move = withLinkAt(variables.id, variables.destination);
      return save({
        mutation: ReorderLinksDocument,
        variables,
        // The answer holds every link of the page whole, and only their order is new.
        fetchPolicy: 'no-cache',
        ...rearranging(move),
        settle: (cache, { reorderLinks: answer }) => {
          if (answer) rearrangeLinks(cache, (order) => inOrderOf(answer.items)(move(order)));
        },
        onFailed: tellNotMoved,
      });
    },
    [save],
  );
  return { reorderLinks };
}
