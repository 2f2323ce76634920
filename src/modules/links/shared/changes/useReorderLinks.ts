import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { ReorderLinksDocument } from '../../../../api/generated/operations';
import type { ReorderLinksMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { changeLinkList, keepListInStore } from '../linkListCache';
import { inOrderOfPositions, withLinkMoved } from '../linkListChanges';
import { tellNotMoved } from './linkFailures';

/** Moves a link to another place on the page. */
export function useReorderLinks() {
  const { cache } = useApolloClient();
  const save = useSaveChange();
  const reorderLinks = useCallback(
    (variables: ReorderLinksMutationVariables) =>
      save({
        mutation: ReorderLinksDocument,
        variables,
        expect: (cached) => changeLinkList(cached, (list) => withLinkMoved(list, variables.id, variables.destination)),
        settle: (cached, { reorderLinks: answer }) => {
          if (answer) changeLinkList(cached, inOrderOfPositions);
        },
        onSaved: () => keepListInStore(cache),
        onFailed: tellNotMoved,
      }),
    [cache, save],
  );
  return { reorderLinks };
}
