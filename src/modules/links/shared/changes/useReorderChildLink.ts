import { useCallback } from 'react';
import { ReorderChildLinkDocument } from '../../../../api/generated/operations';
import type { ReorderChildLinkMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { changeLinkList } from '../linkListCache';
import { withMemberMoved } from '../linkListChanges';
import { tellNotMoved } from './linkFailures';

/** Moves a link to another place in its collection. */
export function useReorderChildLink() {
  const save = useSaveChange();
  const reorderChildLink = useCallback(
    ({ variables }: { variables: ReorderChildLinkMutationVariables }) => {
      const { childId, position } = variables.input;
      return save({
        mutation: ReorderChildLinkDocument,
        variables,
        expect: (cache) => changeLinkList(cache, (list) => withMemberMoved(list, childId, position)),
        settle: (cache, { reorderChildLink: member }) => {
          if (member) changeLinkList(cache, (list) => withMemberMoved(list, childId, member.position));
        },
        onFailed: tellNotMoved,
      });
    },
    [save],
  );
  return { reorderChildLink };
}
