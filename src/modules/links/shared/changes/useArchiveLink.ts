import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { readHolder } from '../cache/readHolder';
import { showSaveError } from './errorToasts';
import { linkUpdate } from './linkUpdate';
import { useRemoveChildLink } from './useRemoveChildLink';
import { useSaveLinkChange } from './useSaveLinkChange';
import { useSetChildLink } from './useSetChildLink';

/**
 * Moves a link to the archive. One that stands in a collection has to be taken out first. The user doesn't see it pass
 * over the page on its way, and whichever step is refused, it ends up where it was.
 */
export function useArchiveLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const { removeChildLink } = useRemoveChildLink();
  const { setChildLink } = useSetChildLink();

  const archiveLink = useCallback(
    (id: number) => {
      const archiving = linkUpdate(cache, id, { status: LinkStatus.Archived });
      const holder = readHolder(cache, id);
      if (!holder) return save(archiving);

      const position = holder.children?.findIndex((member) => member.id === id) ?? 0;
      return save({
        ...archiving,
        dependsOn: removeChildLink({ input: { childId: id, position: holder.position } }),
        onFailed: () => {
          showSaveError();
          void setChildLink({ input: { parentId: holder.id, childId: id, position } });
        },
      });
    },
    [cache, removeChildLink, save, setChildLink],
  );
  return { archiveLink };
}
