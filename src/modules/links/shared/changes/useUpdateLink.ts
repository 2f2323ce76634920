import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { LinkStatus } from '../../../../api/generated/enumerations';
import { UpdateCorvessaBackendLinkDocument, UpdateLinkDocument } from '../../../../api/generated/operations';
import type { UpdateCorvessaBackendLinkInput, UpdateLinkInput } from '../../../../api/generated/types';
import { Toast } from '../../../../core/handles/toast';
import { i18nInstance } from '../../../../i18n/language';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { trackLinkLive } from '../events/trackLinkLive';
import type { Link } from '../Link';
import { changeLink, readLink } from '../linkCache';
import { withoutLink } from '../linkOrder';
import { isGroup } from '../linkRules';
import { keepLinkInStore } from './keepLinkInStore';
import { tellNotSaved } from './linkFailures';
import { rearranging } from './rearranging';

const withInput = (link: Link, { title, url, active, status }: UpdateLinkInput): Link => ({
  ...link,
  title: title ?? link.title,
  url: url ?? link.url,
  active: active ?? link.active,
  status: status ?? link.status,
});

/** Saves a link's title, address, visibility or status. Each call says only what changes. */
export function useUpdateLink() {
  const { cache } = useApolloClient();
  const save = useSaveChange();

  return useMemo(() => {
    const updateLink = (id: number, input: UpdateLinkInput) => {
      const before = readLink(cache, id, { pending: true });
      // The page and the archive are two lists: a link with another status leaves the one that it was in.
      const leaving = input.status ? rearranging(withoutLink(id)) : undefined;
      return save({
        mutation: UpdateLinkDocument,
        variables: { id, input },
        expect: (cached) => {
          changeLink(cached, id, (link) => withInput(link, input));
          leaving?.expect(cached);
        },
        settle: leaving?.settle,
        onSaved: (answer) => {
          keepLinkInStore(cache, id);
          leaving?.onSaved(answer);
          if (before) trackLinkLive(before, withInput(before, input));
          if (input.status === LinkStatus.Archived) tellArchived(before);
        },
        onFailed: tellNotSaved,
      });
    };

    /** For links that are kept in the older backend, which has ids of its own. */
    const updateCorvessaBackendLink = (input: UpdateCorvessaBackendLinkInput, linkId: number) =>
      save({
        mutation: UpdateCorvessaBackendLinkDocument,
        variables: { input },
        context: { link: 'mesh' },
        settle: (cached, { updateCorvessaBackendLink: saved }) => {
          if (!saved) return;
          const settings = typeof saved.context === 'object' ? saved.context : {};
          changeLink(cached, linkId, (link) => ({
            ...link,
            title: saved.title,
            context: link.context && { ...link.context, ...settings },
          }));
        },
        onSaved: () => keepLinkInStore(cache, linkId),
        onFailed: tellNotSaved,
      });

    return { updateLink, updateCorvessaBackendLink };
  }, [cache, save]);
}

function tellArchived(link: Link | undefined): void {
  const kind = link && isGroup(link) ? 'ArchiveCollection' : 'ArchiveLink';
  Toast.show({ type: 'success', title: i18nInstance.t(`LinkOperations:${kind}.Success`) });
}
