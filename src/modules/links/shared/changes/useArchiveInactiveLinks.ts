import type { ApolloCache, ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { LinkStatus } from '@/api/generated/enumerations';
import { ArchiveAllInactiveLinksDocument } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useUserStore } from '@/core/user/UserStore';
import { readLinkList, readListStatus, rearrangeLinks } from '../cache/linkCache';
import { withoutLink } from '../cache/linkOrder';
import { linkQueue } from '../loading/linkQueue';
import { linksAndMembers } from '../rules/linksAndMembers';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Archives all inactive links, loaded or not. Resolves to whether it did, once the list has been refetched. */
export function useArchiveInactiveLinks() {
  const client = useApolloClient();
  const save = useSaveLinkChange();
  const accountId = useUserStore((state) => state.user?.selectedAccount?.id);

  return async (onFailed: (error: ErrorLike) => void): Promise<boolean> => {
    let before: readonly number[] = [];
    const { data } = await save({
      mutation: ArchiveAllInactiveLinksDocument,
      variables: { accountId },
      onSend: () => {
        before = inactiveLinks(client.cache);
      },
      update: (cache) => {
        for (const id of inactiveLinks(cache)) rearrangeLinks(cache, withoutLink(id));
      },
      recoverResponse: (cache) =>
        before.length > 0 && inactiveLinks(cache).length === 0 ? { archiveAllInactiveLinks: null } : undefined,
      // Links that aren't loaded may have left the page too, so positions count again only after a refetch.
      onSaved: () => linkQueue.markStale(client, linkQueue.refetch),
      onFailed,
    });
    // The queue repeats a refetch that fails.
    if (data) await linkQueue.refresh(client).catch(CrashReporting.captureError);
    return Boolean(data);
  };
}

/** Those that are loaded, members of collections included. */
function inactiveLinks(cache: ApolloCache): number[] {
  if (readListStatus(cache) !== LinkStatus.Active) return [];
  return linksAndMembers(readLinkList(cache)?.items ?? [])
    .filter(({ active }) => !active)
    .map(({ id }) => id);
}
