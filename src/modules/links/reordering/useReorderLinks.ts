/*
 * Saves a new place for a link by combining a move, which supplies the shared options and the
 * position to send, with the mutation for the order. Source and destination are worked out from
 * the cache, and the service's answer then sets the order of the cached list.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { ReorderLinksDocument } from '@/api/generated/operations';
import type { ReorderLinksMutationVariables } from '@/api/generated/types';
import { readLinkList, readLinkOrder, rearrangeActiveLinks } from '../shared/cache/linkCache';
import { inOrderOf, placementOf, withLinkAt } from '../shared/cache/linkOrder';
import { linkMove } from '../shared/changes/linkMove';
import { useSaveLinkChange } from '../shared/changes/useSaveLinkChange';

/** Moves a top-level link to another position. */
export function useReorderLinks() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const reorderLinks = useCallback(
    ({ id, source, destination }: ReorderLinksMutationVariables) => {
      const move = linkMove(cache, { id, position: destination }, (to) => withLinkAt(id, to));
      return save({
        mutation: ReorderLinksDocument,
        // A function, so that the positions are those at the time of the call and not of the drop.
        // The caller's `source` counts only if the cached order doesn't have the link.
        variables: () => ({
          id,
          source: placementOf(readLinkOrder(cache), id)?.position ?? source,
          destination: move.positionToSend(),
        }),
        // The response contains every link in full, but only the order is new, so `update` writes just that.
        fetchPolicy: 'no-cache',
        ...move.options,
        // Must follow the spread, whose `update` it replaces and therefore calls itself. The
        // service's order is written last, so it wins over the move's own.
        update: (target, { reorderLinks: list }) => {
          move.options.update(target);
          rearrangeActiveLinks(target, inOrderOf(list?.items ?? []));
        },
        // Builds the mutation's result from the cached list. Without a list or the moved link
        // there, the value is falsy and recovers nothing.
        recoverResponse: () => {
          const list = readLinkList(cache);
          return list && move.readMovedLink() && { reorderLinks: list };
        },
      });
    },
    [cache, save],
  );
  return { reorderLinks };
}
