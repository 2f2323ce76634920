import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { LinkStatus } from '../../../../api/generated/enumerations';
import { readHolder } from '../readHolder';
import { linkUpdate } from './linkUpdate';
import { useRemoveChildLink } from './useRemoveChildLink';
import { useSaveLinkChange } from './useSaveLinkChange';

/**
 * Moves a link to the archive. One that stands in a collection has to be taken out first; the user doesn't see it pass
 * over the page on its way, and if it can't be taken out, it stays where it is.
 */
export function useArchiveLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const { removeChildLink } = useRemoveChildLink();

  const archiveLink = useCallback(
    (id: number) => {
      const holder = readHolder(cache, id);
      const leaving = holder && removeChildLink({ input: { childId: id, position: holder.position } });
      return save({ ...linkUpdate(cache, id, { status: LinkStatus.Archived }), needs: leaving });
    },
    [cache, removeChildLink, save],
  );
  return { archiveLink };
}
