import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { useCachedLinkList } from '../cache/useCachedLinkList';
import type { Link, LinkList } from '../Link';
import { activeLinksIn, hasLinks, loadActiveLinks } from './loadActiveLinks';
import { reportLoadFailure } from './reportLoadFailure';

type Outcome = { searchedIds?: readonly number[]; uncachedLinks?: Link[]; hasFailed?: boolean };

/**
 * The account's active links. The cached ones are returned at once; the others load, unless all `searchedIds` are found.
 * Keep that array stable: a new one starts a new search.
 */
export function useActiveLinks(searchedIds?: readonly number[]) {
  const client = useApolloClient();
  const list = useCachedLinkList();
  const cachedLinks = list?.items;
  const [lastOutcome, setOutcome] = useState<Outcome>();

  // A refresh cuts the cached list back to its first page, and then the other pages have to load again.
  const missingCount = searchedIds ? 0 : countMissingLinks(list);
  const [lastMissingCount, setLastMissingCount] = useState(missingCount);
  if (missingCount !== lastMissingCount) {
    setLastMissingCount(missingCount);
    if (missingCount > lastMissingCount) setOutcome(undefined);
  }

  const uncachedLinks = lastOutcome?.uncachedLinks;
  // The cached links come last, so that `linksById` prefers them: they include changes.
  const links = useMemo(() => [...(uncachedLinks ?? []), ...activeLinksIn(cachedLinks)], [cachedLinks, uncachedLinks]);
  const outcome = lastOutcome?.searchedIds === searchedIds ? lastOutcome : undefined;
  const areCached = useMemo(
    () => (searchedIds ? hasLinks(links, searchedIds) : missingCount === 0),
    [links, searchedIds, missingCount],
  );
  const isLoading = !outcome && !areCached;

  useEffect(() => {
    if (!isLoading) return;
    let isCancelled = false;
    loadActiveLinks(client, { searchedIds, isCancelled: () => isCancelled })
      .then((loaded) => isCancelled || setOutcome({ searchedIds, uncachedLinks: loaded }))
      .catch((error: unknown) => {
        reportLoadFailure(error);
        if (!isCancelled) setOutcome({ searchedIds, hasFailed: true });
      });
    return () => {
      isCancelled = true;
    };
  }, [client, isLoading, searchedIds]);

  return {
    links,
    isLoading,
    hasFailed: !areCached && (outcome?.hasFailed ?? false),
    /** Loads again what isn't cached. */
    retry: () => setOutcome(undefined),
  };
}

/** How many active links the cached list lacks. An empty list could be the archive, so it says nothing. */
function countMissingLinks(list: LinkList | undefined): number {
  const count = activeLinksIn(list?.items).length;
  return list && count > 0 ? Math.max(0, list.totalCount - list.items.length) : Infinity;
}
