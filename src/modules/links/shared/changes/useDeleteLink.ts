/*
 * Takes a link out of the cached order at once, sends the deletion, and evicts the link itself
 * only when the deletion is confirmed. What the cache held at sending is remembered, so that a
 * failed request can be compared with what the cache holds afterwards. If that shows the link is
 * gone, the failure becomes a normal response. Otherwise the caller's failure handler or the usual
 * error toast follows.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { DeleteLinkDocument } from '@/api/generated/operations';
import { DataDog } from '@/core/monitoring/DataDog';
import { i18nInstance } from '@/i18n/language';
import type { TextKey } from '@/i18n/TextKey';
import { Toast } from '@/modules/common';
import { EmptyResponse } from '@/services/graphql/emptyResponse';
import { isNotFound } from '@/services/graphql/isNotFound';
import { takeTurn } from '@/services/media/choices';
import { evictLink, isListed, linkCacheId, readLink, rearrangeLinks } from '../cache/linkCache';
import { withoutLink } from '../cache/linkOrder';
import { LinkType } from '../constants';
import { showSaveError } from './errorToasts';
import { useSaveLinkChange, type FailureOptions } from './useSaveLinkChange';

type Options = {
  /** Selects the text of the success toast. */
  type: LinkType | null;
  showDropdownAlert?: boolean;
};

/** Permanently deletes a link. A collection's members take its place, unless `includeNested` deletes them too. */
export function useDeleteLink({ type, showDropdownAlert = true }: Options) {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const deleteLink = useCallback(
    (id: number, includeNested = false, { onFailed = showSaveError }: FailureOptions = {}) => {
      // Shared by the optimistic and the final update, so both leave the members in the same
      // place.
      const remove = (target: ApolloCache) => rearrangeLinks(target, withoutLink(id, { keepsMembers: !includeNested }));
      // What is still being uploaded for the link has nowhere to go.
      takeTurn(linkCacheId(id));
      // Both flags belong to this one call. They are filled in at sending and read only if a
      // response has to be recovered.
      let wasListed = false;
      let wasCached = false;
      return save({
        mutation: DeleteLinkDocument,
        variables: { id, input: { includeNested } },
        optimisticUpdate: remove,
        onSend: () => {
          wasListed = isListed(cache, id);
          wasCached = readLink(cache, id) !== undefined;
        },
        update: (target) => {
          remove(target);
          evictLink(target, id);
        },
        recoverResponse: (_, error) => {
          // A link that is still listed is never taken for deleted. One that was listed at sending
          // and no longer is counts as deleted, whatever the error was. One that was cached but
          // not listed must have left the cache too. One that was neither needs a not-found error.
          const wasDeleted = isNotFound(error) || wasListed || (wasCached && !readLink(cache, id));
          if (isListed(cache, id) || !wasDeleted) return undefined;
          // The link may still be cached although it left the list, so it is evicted here as well.
          evictLink(cache, id);
          return { deleteLink: { __typename: 'Link' as const, id } };
        },
        onSaved: () => {
          if (showDropdownAlert) showDeletedToast(type);
        },
        onFailed: (error) => {
          if (error instanceof EmptyResponse) DataDog.log.error('error deleting link from cache');
          onFailed();
        },
      });
    },
    [cache, save, type, showDropdownAlert],
  );
  return { deleteLink };
}

const showDeletedToast = (type: LinkType | null): void =>
  Toast.show({ type: 'success', title: i18nInstance.t(successText(type)) });

function successText(type: LinkType | null): TextKey {
  if (type === LinkType.Group) return 'LinkOperations:DeleteCollection.Success';
  return type === LinkType.Header ? 'LinkOperations:DeleteHeader.Success' : 'LinkOperations:Delete.Success';
}
