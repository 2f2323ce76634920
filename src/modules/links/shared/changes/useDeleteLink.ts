import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { DeleteLinkDocument } from '../../../../api/generated/operations';
import { Toast } from '../../../../core/handles/toast';
import { DataDog } from '../../../../core/monitoring/DataDog';
import { i18nInstance } from '../../../../i18n/language';
import type { TextKey } from '../../../../i18n/TextKey';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { LinkType } from '../constants';
import { changeLinkList, forgetLink, keepListInStore } from '../linkListCache';
import { withoutLink } from '../linkListChanges';
import { LinkStore } from '../LinkStore';
import { tellNotSaved } from './linkFailures';

type Options = {
  /** The kind of the link: it chooses the words of the success. */
  type: LinkType | null;
  showDropdownAlert?: boolean;
};

/** Deletes a link for good. Unless they are included, the members of a collection take its place. */
export function useDeleteLink({ type, showDropdownAlert = true }: Options) {
  const { cache } = useApolloClient();
  const save = useSaveChange();

  const deleteLink = useCallback(
    (id: number, includeNested = false) => {
      const remove = (cached: typeof cache) =>
        changeLinkList(cached, (list) => withoutLink(list, id, { keepsMembers: !includeNested }));
      return save({
        mutation: DeleteLinkDocument,
        variables: { id, input: { includeNested } },
        expect: remove,
        settle: (cached, { deleteLink: deleted }) => {
          if (!deleted) return DataDog.log.error('error deleting link from cache');
          remove(cached);
          forgetLink(cached, id);
        },
        onSaved: ({ deleteLink: deleted }) => {
          if (!deleted) return;
          LinkStore.getState().deleteLink(id);
          keepListInStore(cache);
          if (showDropdownAlert) Toast.show({ type: 'success', title: i18nInstance.t(successText(type)) });
        },
        onFailed: tellNotSaved,
      });
    },
    [cache, save, type, showDropdownAlert],
  );
  return { deleteLink };
}

function successText(type: LinkType | null): TextKey {
  if (type === LinkType.Group) return 'LinkOperations:DeleteCollection.Success';
  return type === LinkType.Header ? 'LinkOperations:DeleteHeader.Success' : 'LinkOperations:Delete.Success';
}
