import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { readParentCollection } from '../cache/readParentCollection';
import { showSaveError } from './errorToasts';
import { linkUpdate } from './linkUpdate';
import { useRemoveChildLink } from './useRemoveChildLink';
import { useSaveLinkChange } from './useSaveLinkChange';
import { useSetChildLink } from './useSetChildLink';

/**
 * Archives a link. A collection's member takes two mutations, because it must leave the collection first. It never
 * shows at the top level in between, and it returns to its collection if either one fails.
 */
export function useArchiveLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const { removeChildLink } = useRemoveChildLink();
  const { setChildLink } = useSetChildLink();

  const archiveLink = useCallback(
    (id: number) => {
      const archiving = linkUpdate(cache, id, { status: LinkStatus.Archived });
      const parent = readParentCollection(cache, id);
      if (!parent) return save(archiving);

      const position = parent.children?.findIndex((member) => member.id === id) ?? 0;
      return save({
        ...archiving,
        dependsOn: removeChildLink({ input: { childId: id, position: parent.position } }),
        onFailed: () => {
          showSaveError();
          void setChildLink({ input: { parentId: parent.id, childId: id, position } });
        },
      });
    },
    [cache, removeChildLink, save, setChildLink],
  );
  return { archiveLink };
}
