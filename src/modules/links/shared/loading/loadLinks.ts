import type { ApolloCache, ApolloClient } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { countCachedLinks, firstPageOf, PAGE_SIZE, readListStatus } from '../cache/linkCache';
import { loadPage } from './fetchLinks';
import { linkQueue } from './linkQueue';

/** Loads the first page unless a list is cached. Concurrent callers share one request. */
export const ensureLinksLoaded = (client: ApolloClient, status: LinkStatus = LinkStatus.Active): Promise<void> =>
  linkQueue.read(
    async (signal) => {
      if (!readListStatus(client.cache)) await loadPage(client, firstPageOf(status), signal);
    },
    { key: `ensure ${status}` },
  );

/** For start-up, and tabs without a list. Never rejects: after a failure, `useLinks` tries again and shows the error. */
export const prefetchLinks = (client: ApolloClient): Promise<void> => ensureLinksLoaded(client).catch(() => undefined);

let pendingArchiveLoads = 0;

/** Replaces the cached list. */
export async function loadFirstPage(client: ApolloClient, status: LinkStatus): Promise<void> {
  const isArchive = status === LinkStatus.Archived;
  if (isArchive) pendingArchiveLoads += 1;
  try {
    await linkQueue.read((signal) => loadPage(client, firstPageOf(status), signal), {
      key: `first page ${status}`,
      replacesStaleData: true,
    });
  } finally {
    if (isArchive) pendingArchiveLoads -= 1;
  }
}

export const isArchiveCachedOrLoading = (cache: ApolloCache): boolean =>
  pendingArchiveLoads > 0 || readListStatus(cache) === LinkStatus.Archived;

export const loadNextPage = (client: ApolloClient, status: LinkStatus, numberOfLinks = PAGE_SIZE): Promise<void> =>
  // Counted when the read runs: the changes before it may have removed links.
  linkQueue.read((signal) => loadPage(client, { status, numberOfLinks, skip: countCachedLinks(client.cache) }, signal));
