import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { readParentCollection } from '../cache/readParentCollection';
import { showSaveError } from './errorToasts';
import { linkUpdate } from './linkUpdate';
import { useRemoveChildLink } from './useRemoveChildLink';
import { useSaveLinkChange, type FailureOptions } from './useSaveLinkChange';
import { useSetChildLink } from './useSetChildLink';

type Options = FailureOptions & {
  /** Called when only the archiving itself is left: at once, or after a member has left its collection. */
  onArchiving?: () => void;
};

/**
 * Archives a link. A collection's member takes two mutations, because it must leave the collection first. It never
 * shows at the top level in between, and it returns to its collection if either one fails.
 */
export function useArchiveLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const { leaveCollection } = useRemoveChildLink();
  const { setChildLink } = useSetChildLink();

  const archiveLink = useCallback(
    (id: number, { onArchiving, ...options }: Options = {}) => {
      const archiving = { ...linkUpdate(cache, id, { status: LinkStatus.Archived }), ...options };
      const parent = readParentCollection(cache, id);
      if (!parent) {
        onArchiving?.();
        return save(archiving);
      }

      const { onFailed = showSaveError } = options;
      const position = parent.children?.findIndex((member) => member.id === id) ?? 0;
      return save({
        ...archiving,
        dependsOn: leaveCollection(id, options).then((removal) => {
          if (removal.data) onArchiving?.();
          return removal;
        }),
        onFailed: () => {
          onFailed();
          void setChildLink({ input: { parentId: parent.id, childId: id, position } });
        },
      });
    },
    [cache, leaveCollection, save, setChildLink],
  );
  return { archiveLink };
}
