import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { readListStatus } from '../cache/linkCache';
import { collectionsIn } from '../cache/readCollections';
import { useCachedLinkList } from '../cache/useCachedLinkList';
import type { Link } from '../Link';
import { fetchPage, MAX_PAGE_SIZE } from './fetchLinks';
import { linkQueue } from './linkQueue';
import { loadUntil } from './lookUpLink';

type Outcome = { hasFailed?: boolean; uncachedLinks?: Link[] };

/** Every active collection. The loaded ones are returned at once, and the others as the remaining pages arrive. */
export function useCollections() {
  const client = useApolloClient();
  const cachedLinks = useCachedLinkList()?.items;
  const [outcome, setOutcome] = useState<Outcome>();
  const isLoading = outcome === undefined;

  useEffect(() => {
    if (!isLoading) return;
    let isCancelled = false;
    void loadActiveLinks(client, () => isCancelled).then((loaded) => isCancelled || setOutcome(loaded));
    return () => {
      isCancelled = true;
    };
  }, [client, isLoading]);

  const links = outcome?.uncachedLinks ?? cachedLinks;
  return {
    collections: useMemo(() => collectionsIn(links), [links]),
    isLoading,
    hasFailed: outcome?.hasFailed ?? false,
    retry: () => setOutcome(undefined),
  };
}

async function loadActiveLinks(client: ApolloClient, isCancelled: () => boolean): Promise<Outcome> {
  const outcome: Outcome = {};
  try {
    await linkQueue.read(async (signal) => {
      // A deep link can open an active link above the archive, whose list must stay in the cache.
      if (readListStatus(client.cache) === LinkStatus.Archived) outcome.uncachedLinks = await fetchAll(client, signal);
      else await loadUntil(client, isCancelled, signal);
    });
    return outcome;
  } catch (error) {
    CrashReporting.captureError(error, { tags: { error_code: CrashReporting.ErrorCodes.LinksListLoadFailure } });
    return { hasFailed: true };
  }
}

async function fetchAll(client: ApolloClient, signal: AbortSignal): Promise<Link[]> {
  const links: Link[] = [];
  for (let skip = 0, total = Infinity; skip < total; skip += MAX_PAGE_SIZE) {
    const page = await fetchPage(client, { status: LinkStatus.Active, skip, numberOfLinks: MAX_PAGE_SIZE }, signal);
    total = page.totalCount;
    links.push(...page.items);
  }
  return links;
}
