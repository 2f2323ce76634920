import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { AddLinkDocument } from '@/api/generated/operations';
import type { AddLinkMutationVariables } from '@/api/generated/types';
import { readLinkList, readLinkOrder, rearrangeActiveLinks } from '../cache/linkCache';
import { withLinkAt } from '../cache/linkOrder';
import type { Link } from '../Link';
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
  return useCallback(
    async (variables: AddLinkMutationVariables): Promise<Link | undefined> => {
      let knownIds = new Set<number>();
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
          const first = readLinkList(cache)?.items[0];
          return first?.type === variables.type && !knownIds.has(first.id) ? { addLink: first } : undefined;
        },
        onFailed: showAddError,
      });
      return data?.addLink ?? undefined;
    },
    [cache, save],
  );
}
