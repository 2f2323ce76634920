import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { RemoveChildLinkDocument } from '../../../../api/generated/operations';
import type { RemoveChildLinkMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { changeLinkList, keepListInStore, readLink } from '../linkListCache';
import { withLinkTakenOut } from '../linkListChanges';
import { tellNotMoved } from './linkFailures';

/** Takes a link out of its collection and puts it onto the page itself. */
export function useRemoveChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveChange();
  const removeChildLink = useCallback(
    (variables: RemoveChildLinkMutationVariables) => {
      const takeOut = (cached: ApolloCache) => {
        const link = readLink(cached, variables.input.childId);
        if (link) changeLinkList(cached, (list) => withLinkTakenOut(list, link, variables.input.position));
      };
      return save({
        mutation: RemoveChildLinkDocument,
        variables,
        expect: takeOut,
        settle: (cached, { removeChildLink: collection }) => {
          if (collection) takeOut(cached);
        },
        onSaved: () => keepListInStore(cache),
        onFailed: tellNotMoved,
      });
    },
    [cache, save],
  );
  return { removeChildLink };
}
