import type { ApolloCache } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { UpdateLinkDocument } from '@/api/generated/operations';
import type { UpdateLinkInput, UpdateLinkMutation, UpdateLinkMutationVariables } from '@/api/generated/types';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import type { Change } from '@/services/graphql/saveChange';
import { changeLink } from '../cache/linkCache';
import { withoutLink } from '../cache/linkOrder';
import { trackLinkLive } from '../events/trackLinkLive';
import type { LinkMember } from '../Link';
import { isGroup } from '../rules/linkRules';
import { keepLinkInStore } from '../store/keepInStore';
import { LinkStore } from '../store/LinkStore';
import { rearranging } from './rearranging';

/** The change of a link's title, address, visibility or status. */
export function linkUpdate(
  cache: ApolloCache,
  id: number,
  input: UpdateLinkInput,
): Change<UpdateLinkMutation, UpdateLinkMutationVariables> {
  // The page and the archive are two lists: a link with another status leaves the one that it was in.
  const leaving = input.status ? rearranging(cache, withoutLink(id)) : undefined;
  return {
    mutation: UpdateLinkDocument,
    variables: { id, input },
    optimisticUpdate: (cached) => {
      changeLink(cached, id, (link) => withInput(link, input));
      leaving?.optimisticUpdate(cached);
    },
    settle: leaving?.settle,
    onSaved: () => {
      const before = LinkStore.getState().getLink(id);
      keepLinkInStore(cache, id);
      leaving?.onSaved();
      if (before) trackLinkLive(before, withInput(before, input));
      if (input.status === LinkStatus.Archived) tellArchived(before);
    },
  };
}

const withInput = (link: LinkMember, { title, url, active, status }: UpdateLinkInput): LinkMember => ({
  ...link,
  title: title ?? link.title,
  url: url ?? link.url,
  active: active ?? link.active,
  status: status ?? link.status,
});

function tellArchived(link: LinkMember | undefined): void {
  const kind = link && isGroup(link) ? 'ArchiveCollection' : 'ArchiveLink';
  Toast.show({ type: 'success', title: i18nInstance.t(`LinkOperations:${kind}.Success`) });
}
