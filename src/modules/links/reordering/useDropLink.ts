/*
 * Saves a drop by translating it into a request and passing that to the one mutation hook that
 * matches its kind. The kinds exclude each other, so at most one mutation runs, and the promise
 * settles with it.
 */
import { useCallback } from 'react';
import type { Move } from '@/modules/common';
import { useRemoveChildLink } from '../shared/changes/useRemoveChildLink';
import { useReorderChildLink } from '../shared/changes/useReorderChildLink';
import { useSetChildLink } from '../shared/changes/useSetChildLink';
import type { Link, LinkMember } from '../shared/Link';
import { dropRequest } from './dropRequest';
import { useReorderLinks } from './useReorderLinks';

/** Returns the callback that saves a drop. `links` must be the list from `useLinks`. */
export function useDropLink(links: readonly Link[]) {
  const { reorderLinks } = useReorderLinks();
  const { reorderChildLink } = useReorderChildLink();
  const { removeChildLink } = useRemoveChildLink();
  const { setChildLink } = useSetChildLink();

  return useCallback(
    async (move: Move<LinkMember>): Promise<void> => {
      // Null for a link that didn't move: none of the conditions below holds, and nothing is sent.
      const request = dropRequest(links, move);
      if (request?.kind === 'reorderLinks') await reorderLinks(request.variables);
      // This function takes Apollo's options object, the other three take the bare variables.
      if (request?.kind === 'reorderChildLink') await reorderChildLink({ variables: request.variables });
      if (request?.kind === 'removeChildLink') await removeChildLink(request.variables);
      if (request?.kind === 'setChildLink') await setChildLink(request.variables);
    },
    [links, reorderLinks, reorderChildLink, removeChildLink, setChildLink],
  );
}
