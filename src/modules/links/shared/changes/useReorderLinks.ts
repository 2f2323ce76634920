import { useCallback } from 'react';
import { ReorderLinksDocument } from '../../../../api/generated/operations';
import type { ReorderLinksMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { changeLinkList } from '../linkListCache';
import { inOrderOfPositions, withLinkMoved } from '../linkListChanges';
import { tellNotMoved } from './linkFailures';

/** Moves a link to another place on the page. */
export function useReorderLinks() {
  const save = useSaveChange();
  const reorderLinks = useCallback(
    (variables: ReorderLinksMutationVariables) =>
      save({
        mutation: ReorderLinksDocument,
        variables,
        expect: (cache) => changeLinkList(cache, (list) => withLinkMoved(list, variables.id, variables.destination)),
        settle: (cache, { reorderLinks: answer }) => {
          if (answer) changeLinkList(cache, inOrderOfPositions);
        },
        onFailed: tellNotMoved,
      }),
    [save],
  );
  return { reorderLinks };
}
