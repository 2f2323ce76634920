import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { ReorderLinksDocument } from '@/api/generated/operations';
import type { ReorderLinksMutationVariables } from '@/api/generated/types';
import { readLinkOrder, rearrangeLinks } from '../shared/cache/linkCache';
import { inOrderOf, positionOf, withLinkAt } from '../shared/cache/linkOrder';
import { moving } from '../shared/changes/moving';
import { useSaveLinkChange } from '../shared/changes/useSaveLinkChange';

/** Moves a link to another place on the page. */
export function useReorderLinks() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const reorderLinks = useCallback(
    ({ id, source, destination }: ReorderLinksMutationVariables) => {
      const { positionToSend, steps } = moving(cache, { id, position: destination }, (to) => withLinkAt(id, to));
      return save({
        mutation: ReorderLinksDocument,
        variables: () => ({
          id,
          source: positionOf(readLinkOrder(cache), id) ?? source,
          destination: positionToSend(),
        }),
        // The answer holds every link of the page whole, and only their order is new.
        fetchPolicy: 'no-cache',
        ...steps,
        settle: (cached, { reorderLinks: answer }) => {
          steps.settle(cached);
          rearrangeLinks(cached, inOrderOf(answer?.items ?? []));
        },
      });
    },
    [cache, save],
  );
  return { reorderLinks };
}
