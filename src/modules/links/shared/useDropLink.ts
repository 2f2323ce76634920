/*
 * Turns a finished drag into a request that saves it. The callback reads the links from the cache,
 * lets dropRequest work out from the move which kind of change it is, and runs the mutation that
 * matches.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { LinkStatus } from '../../../api/generated/enumerations';
import type { Move } from '../../common/components/DragList/dragRules';
import { useRemoveChildLink } from './changes/useRemoveChildLink';
import { useReorderChildLink } from './changes/useReorderChildLink';
import { useReorderLinks } from './changes/useReorderLinks';
import { useSetChildLink } from './changes/useSetChildLink';
import { dropRequest } from './dropRequest';
import type { LinkMember } from './Link';
import { readLinkList } from './linkListCache';
import { LinkUtils } from './LinkUtils';
import { shownLinks } from './shownLinks';

/** Saves where a link was dropped in the list of the page's links. */
export function useDropLink() {
  const { cache } = useApolloClient();
  const { reorderLinks } = useReorderLinks();
  const { reorderChildLink } = useReorderChildLink();
  const { removeChildLink } = useRemoveChildLink();
  const { setChildLink } = useSetChildLink();

  return useCallback(
    async (move: Move<LinkMember>): Promise<void> => {
      // Read when the link is dropped, not when the hook renders, so the callback doesn't have to
      // change with the list. A list that isn't cached counts as empty.
      const links = LinkUtils.dedupeLinks(readLinkList(cache, { pending: true })?.items ?? []);
      const request = dropRequest(links, shownLinks(links, LinkStatus.Active), move);
      // A request has a single kind, so at most one of these runs, and without a request nothing
      // is saved. If the mutation rejects, so does the returned promise.
      if (request?.kind === 'reorderLinks') await reorderLinks(request.variables);
      if (request?.kind === 'reorderChildLink') await reorderChildLink({ variables: request.variables });
      if (request?.kind === 'removeChildLink') await removeChildLink(request.variables);
      if (request?.kind === 'setChildLink') await setChildLink(request.variables);
    },
    [cache, reorderLinks, reorderChildLink, removeChildLink, setChildLink],
  );
}
