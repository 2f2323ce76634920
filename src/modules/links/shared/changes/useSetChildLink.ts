import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { SetChildLinkDocument } from '../../../../api/generated/operations';
import type { SetChildLinkMutationVariables } from '../../../../api/generated/types';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { changeLinkList, keepListInStore, readLink } from '../linkListCache';
import { withLinkInCollection } from '../linkListChanges';
import { tellNotMoved } from './linkFailures';

/** Puts a link into a collection, from the page or from another collection. */
export function useSetChildLink() {
  const { cache } = useApolloClient();
  const save = useSaveChange();
  const setChildLink = useCallback(
    (variables: SetChildLinkMutationVariables) => {
      const { parentId, childId, position } = variables.input;
      return save({
        mutation: SetChildLinkDocument,
        variables,
        expect: (cached) => putInto(cached, parentId, childId, position),
        settle: (cached, { setChildLink: collection }) => {
          const place = collection?.children?.findIndex(({ id }) => id === childId);
          if (place !== undefined) putInto(cached, parentId, childId, place);
        },
        onSaved: () => keepListInStore(cache),
        onFailed: tellNotMoved,
      });
    },
    [cache, save],
  );
  return { setChildLink };
}

function putInto(cache: ApolloCache, parentId: number, childId: number, position: number): void {
  const link = readLink(cache, childId);
  if (link) changeLinkList(cache, (list) => withLinkInCollection(list, parentId, link, position));
}
