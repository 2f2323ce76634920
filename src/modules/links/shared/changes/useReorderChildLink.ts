import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { ReorderChildLinkDocument } from '../../../../api/generated/operations';
import type { ReorderChildLinkMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { changeLinkList, keepListInStore } from '../linkListCache';
import { withMemberMoved } from '../linkListChanges';
import { tellNotMoved } from './linkFailures';

/** Moves a link to another place in its collection. */
export function useReorderChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveChange();
  const reorderChildLink = useCallback(
    ({ variables }: { variables: ReorderChildLinkMutationVariables }) => {
      const { childId, position } = variables.input;
      return save({
        mutation: ReorderChildLinkDocument,
        variables,
        expect: (cached) => changeLinkList(cached, (list) => withMemberMoved(list, childId, position)),
        settle: (cached, { reorderChildLink: member }) => {
          if (member) changeLinkList(cached, (list) => withMemberMoved(list, childId, member.position));
        },
        onSaved: () => keepListInStore(cache),
        onFailed: tellNotMoved,
      });
    },
    [cache, save],
  );
  return { reorderChildLink };
}
