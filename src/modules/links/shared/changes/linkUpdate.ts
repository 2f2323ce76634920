/*
 * Builds the change object that edits one link, keeping its cached record and the cached list in
 * step. The input is applied optimistically first, then the service's answer settles the list, and
 * an answer that didn't arrive can be rebuilt from the cache. `before` and `wasListed` are shared
 * by these steps, so `onSend` has to run ahead of `update`, `recoverResponse` and `onSaved`.
 */
import type { ApolloCache } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { UpdateLinkDocument } from '@/api/generated/operations';
import type { UpdateLinkInput, UpdateLinkMutation, UpdateLinkMutationVariables } from '@/api/generated/types';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import { changeLink, isListed, readLink, readListStatus, rearrangeLinks } from '../cache/linkCache';
import { withLinkAt, withoutLink } from '../cache/linkOrder';
import { isSameList } from '../cache/shownLinks';
import { trackLinkLive } from '../events/trackLinkLive';
import type { LinkMember } from '../Link';
import { isCollection } from '../rules/linkRules';
import { hasValues } from './hasValues';
import type { LinkChange } from './useSaveLinkChange';

/** Builds the change that updates a link's title, URL, visibility or status. */
export function linkUpdate(
  cache: ApolloCache,
  id: number,
  input: UpdateLinkInput,
): LinkChange<UpdateLinkMutation, UpdateLinkMutationVariables> {
  // Active and archived links are separate lists, so a new status moves the link out of the cached list or into it.
  const leavesList = () => input.status && !isSameList(input.status, readListStatus(cache));
  const applyInput = (target: ApolloCache) => changeLink(target, id, (link) => withInput(link, input));
  let before: LinkMember | undefined;
  let wasListed = false;

  return {
    linkId: id,
    mutation: UpdateLinkDocument,
    variables: { id, input },
    optimisticUpdate: (target) => {
      applyInput(target);
      if (leavesList()) rearrangeLinks(target, withoutLink(id));
    },
    onSend: () => {
      before = readLink(cache, id);
      wasListed = Boolean(input.status) && isListed(cache, id);
    },
    // A link that enters the list goes in at the position the service gave it, but only if it
    // wasn't listed at send time, so one that already has a place isn't moved.
    update: (target, { updateLink: link }) => {
      if (leavesList()) rearrangeLinks(target, withoutLink(id));
      else if (input.status && !wasListed && link) rearrangeLinks(target, withLinkAt(id, link.position));
    },
    recoverResponse: () => {
      // The refetch doesn't include a link that has left the list, so its record is updated here.
      if (wasListed && leavesList() && !isListed(cache, id)) applyInput(cache);
      // If the cached link doesn't hold the input's values, the result is undefined, so the change
      // isn't taken for saved.
      const link = readLink(cache, id);
      return link && hasValues(link, input) ? { updateLink: link } : undefined;
    },
    // Without `before` there is nothing to compare, so tracking is skipped, yet archiving still
    // shows its toast.
    onSaved: () => {
      if (before) trackLinkLive(before, withInput(before, input));
      if (input.status === LinkStatus.Archived) showArchivedToast(before);
    },
  };
}

/**
 * Null and undefined keep the current value, but false counts as a new one: `active: false` on an
 * active link gives false.
 */
const withInput = (link: LinkMember, { title, url, active, status }: UpdateLinkInput): LinkMember => ({
  ...link,
  title: title ?? link.title,
  url: url ?? link.url,
  active: active ?? link.active,
  status: status ?? link.status,
});

function showArchivedToast(link: LinkMember | undefined): void {
  const kind = link && isCollection(link) ? 'ArchiveCollection' : 'ArchiveLink';
  Toast.show({ type: 'success', title: i18nInstance.t(`LinkOperations:${kind}.Success`) });
}
