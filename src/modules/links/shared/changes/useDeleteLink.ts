import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { DeleteLinkDocument } from '@/api/generated/operations';
import { DataDog } from '@/core/monitoring/DataDog';
import { i18nInstance } from '@/i18n/language';
import type { TextKey } from '@/i18n/TextKey';
import { Toast } from '@/modules/common';
import { NothingSaved } from '@/services/graphql/saveChange';
import { forgetLink } from '../cache/linkCache';
import { withoutLink } from '../cache/linkOrder';
import { LinkType } from '../constants';
import { tellNotSaved } from './linkFailures';
import { rearranging } from './rearranging';
import { useSaveLinkChange } from './useSaveLinkChange';

type Options = {
  /** The kind of the link: it chooses the words of the success. */
  type: LinkType | null;
  showDropdownAlert?: boolean;
};

/** Deletes a link for good. Unless they are included, the members of a collection take its place. */
export function useDeleteLink({ type, showDropdownAlert = true }: Options) {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const deleteLink = useCallback(
    (id: number, includeNested = false) => {
      const removal = rearranging(cache, withoutLink(id, { keepsMembers: !includeNested }));
      return save({
        mutation: DeleteLinkDocument,
        variables: { id, input: { includeNested } },
        ...removal,
        settle: (cached) => {
          removal.settle(cached);
          forgetLink(cached, id);
        },
        onSaved: () => {
          removal.onSaved();
          if (showDropdownAlert) tellDeleted(type);
        },
        onFailed: (error) => {
          if (error instanceof NothingSaved) DataDog.log.error('error deleting link from cache');
          tellNotSaved();
        },
      });
    },
    [cache, save, type, showDropdownAlert],
  );
  return { deleteLink };
}

const tellDeleted = (type: LinkType | null): void =>
  Toast.show({ type: 'success', title: i18nInstance.t(successText(type)) });

function successText(type: LinkType | null): TextKey {
  if (type === LinkType.Group) return 'LinkOperations:DeleteCollection.Success';
  return type === LinkType.Header ? 'LinkOperations:DeleteHeader.Success' : 'LinkOperations:Delete.Success';
}
