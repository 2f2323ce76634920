import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { LinkStatus } from '../../../../api/generated/enumerations';
import { rearrangeLinks } from '../linkCache';
import { withoutLink } from '../linkOrder';
import { readHolder } from '../readHolder';
import { useRemoveChildLink } from './useRemoveChildLink';
import { useUpdateLink } from './useUpdateLink';

/**
 * Moves a link to the archive. One that stands in a collection has to be taken out first; the user doesn't see it pass
 * over the page on its way, and if it can't be taken out, it stays where it is.
 */
export function useArchiveLink() {
  const { cache } = useApolloClient();
  const { updateLink } = useUpdateLink();
  const { removeChildLink } = useRemoveChildLink();

  const archiveLink = useCallback(
    async (id: number): Promise<void> => {
      const holder = readHolder(cache, id);
      const leaving = holder && removeChildLink({ input: { childId: id, position: holder.position } });
      const layer = `archive ${id}`;
      cache.recordOptimisticTransaction((cached) => rearrangeLinks(cached, withoutLink(id)), layer);
      if (!leaving || (await leaving).data) await updateLink(id, { status: LinkStatus.Archived });
      cache.removeOptimistic(layer);
    },
    [cache, removeChildLink, updateLink],
  );
  return { archiveLink };
}
