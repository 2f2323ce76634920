/*
 * Archives the inactive links with one request and keeps the cached link list in step. The loaded
 * ones are taken out of the cache by update, and after a success the list is marked stale and
 * refreshed, since the service may have archived links that were never loaded. A toast tells the
 * outcome, and a loading overlay covers the whole run.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { LinkStatus } from '@/api/generated/enumerations';
import { ArchiveAllInactiveLinksDocument } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast, withLoadingOverlay } from '@/modules/common';
import { readLinkList, readListStatus, rearrangeLinks } from '@/modules/links/shared/cache/linkCache';
import { withoutLink } from '@/modules/links/shared/cache/linkOrder';
import { useSaveLinkChange } from '@/modules/links/shared/changes/useSaveLinkChange';
import { linkQueue } from '@/modules/links/shared/loading/linkQueue';

/** Archives every inactive link of the page, loaded or not. */
export function useArchiveInactiveLinks() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const save = useSaveLinkChange();
  const accountId = useUserStore((state) => state.user?.selectedAccount?.id);

  async function archive() {
    let before: readonly number[] = [];
    const { data } = await save({
      mutation: ArchiveAllInactiveLinksDocument,
      variables: { accountId },
      onSend: () => {
        // Has to be read before update removes these links, or recoverResponse would have nothing
        // to compare with.
        before = inactiveLinks(client.cache);
      },
      update: (cache) => {
        // The ids are collected into a new array first, so changing the cache doesn't disturb the
        // loop.
        for (const id of inactiveLinks(cache)) rearrangeLinks(cache, withoutLink(id));
      },
      // Counts the request as done if there were loaded inactive links and none is left: [12, 15]
      // before and [] now is a success. With [] before, an empty list tells nothing, so the result
      // stays undefined.
      recoverResponse: (cache) =>
        before.length > 0 && inactiveLinks(cache).length === 0 ? { archiveAllInactiveLinks: null } : undefined,
      // Also links that aren't loaded have left the page, so the positions of the others are unknown until a refetch.
      onSaved: () => linkQueue.markStale(client, linkQueue.refetch),
      onFailed: (error) => {
        CrashReporting.captureError(error);
        Toast.show({ type: 'error', title: t('Settings:archiveSettingsScreen.errorTitle'), timeToDismiss: 3000 });
      },
    });
    // Without data there is no success to announce, and onFailed has its own toast.
    if (!data) return;
    // If this fails, the queue repeats it.
    await linkQueue.refresh(client).catch(CrashReporting.captureError);
    Toast.show({ type: 'success', title: t('Settings:archiveSettingsScreen.successTitle'), timeToDismiss: 3000 });
  }

  return () => withLoadingOverlay(archive);
}

/** Those that are loaded, members of collections included. */
function inactiveLinks(cache: ApolloCache): number[] {
  // This is the status of the list as a whole. For a list of another status the result is empty,
  // so update removes nothing.
  if (readListStatus(cache) !== LinkStatus.Active) return [];
  const links = readLinkList(cache)?.items ?? [];
  return links
    .flatMap((link) => [link, ...(link.children ?? [])])
    .filter(({ active }) => !active)
    .map(({ id }) => id);
}
