import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef } from 'react';
import { AddLinkDocument } from '@/api/generated/operations';
import type { AddLinkMutationVariables } from '@/api/generated/types';
import { watchAccount } from '@/services/graphql/watchAccount';
import { readLinkList, readLinkOrder, rearrangeActiveLinks } from '../cache/linkCache';
import { withLinkAt } from '../cache/linkOrder';
import { LinkType } from '../constants';
import type { Link } from '../Link';
import { linkQueue } from '../loading/linkQueue';
import { showAddError } from './errorToasts';
import { useSaveLinkChange } from './useSaveLinkChange';

/**
 * Creates a link at the top of the page. There is no optimistic update: it appears with the response.
 *
 * This is only the mutation. Use `useAddLink` for anything but an empty collection, which needs none of its lookups and
 * whose button is part of the first screen.
 */
export function useCreateLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  // An add that was reported as failed may have reached the service. Its retry must not create the link again.
  const idsBeforeFailure = useRef<ReadonlySet<number>>(undefined);

  return useCallback(
    async (variables: AddLinkMutationVariables): Promise<Link | undefined> => {
      let knownIds = idsBeforeFailure.current;
      if (knownIds) {
        const hasAccountChanged = watchAccount();
        const isListCurrent = await revalidateList();
        if (hasAccountChanged()) return undefined;
        if (!isListCurrent) {
          showAddError();
          return undefined;
        }
        idsBeforeFailure.current = undefined;
        const created = findCreatedLink(cache, variables, knownIds);
        if (created) return created;
      }

      const { data } = await save({
        mutation: AddLinkDocument,
        variables,
        onSend: () => {
          knownIds = new Set(readLinkOrder(cache).items.map(({ id }) => id));
        },
        update: (target, { addLink: link }) => {
          if (link) rearrangeActiveLinks(target, withLinkAt(link.id, 0));
        },
        recoverResponse: () => {
          const link = knownIds && findCreatedLink(cache, variables, knownIds);
          return link && { addLink: link };
        },
        onFailed: () => {
          // A collection is added with the list in view, so the next press may well mean a second one.
          if (variables.type !== LinkType.Group) idsBeforeFailure.current = knownIds;
          showAddError();
        },
      });
      return data?.addLink ?? undefined;
    },
    [cache, save],
  );
}

/** Every read first refetches a stale list. Resolves to false if that fails. */
const revalidateList = (): Promise<boolean> =>
  linkQueue
    .read(() => Promise.resolve())
    .then(
      () => true,
      () => false,
    );

/** The top link, if it is new and is the requested one rather than one from another device. */
function findCreatedLink(
  cache: ApolloCache,
  { type, input }: AddLinkMutationVariables,
  knownIds: ReadonlySet<number>,
): Link | undefined {
  const link = readLinkList(cache)?.items[0];
  if (link?.type !== type || knownIds.has(link.id)) return undefined;
  const { context } = link;
  if (context?.__typename === 'ExtensionLinkContext' && context.linkTypeId !== input?.linkTypeId) return undefined;
  const isRequested = input?.url ? link.url?.trim() === input.url.trim() : !link.url && !link.title;
  return isRequested ? link : undefined;
}
