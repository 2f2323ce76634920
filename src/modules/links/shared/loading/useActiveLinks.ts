import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { useCachedLinkList } from '../cache/useCachedLinkList';
import type { Link } from '../Link';
import { activeLinksIn, hasLinks, loadActiveLinks } from './loadActiveLinks';
import { reportLoadFailure } from './reportLoadFailure';

type Outcome = { searchedIds?: readonly number[]; uncachedLinks?: Link[]; hasFailed?: boolean };

/**
 * The account's active links. The cached ones are returned at once; the others load, unless all `searchedIds` are found.
 * Keep that array stable: a new one starts a new search.
 */
export function useActiveLinks(searchedIds?: readonly number[]) {
  const client = useApolloClient();
  const cachedLinks = useCachedLinkList()?.items;
  const [lastOutcome, setOutcome] = useState<Outcome>();
  const uncachedLinks = lastOutcome?.uncachedLinks;
  // The cached links come last, so that `linksById` prefers them: they include changes.
  const links = useMemo(() => [...(uncachedLinks ?? []), ...activeLinksIn(cachedLinks)], [cachedLinks, uncachedLinks]);
  const outcome = lastOutcome?.searchedIds === searchedIds ? lastOutcome : undefined;
  const areCached = useMemo(() => searchedIds !== undefined && hasLinks(links, searchedIds), [links, searchedIds]);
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

  return { links, isLoading, hasFailed: outcome?.hasFailed ?? false, retry: () => setOutcome(undefined) };
}
