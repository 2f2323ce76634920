import type { ApolloCache, ApolloClient } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { countCachedLinks, readLinkList, readListStatus, writeLink } from '../cache/linkCache';
import { findPlacement, type Placement } from '../cache/placement';
import { forgetDeletedLink } from './deletedLinks';
import { fetchPage, fetchUnlistedLink, loadPage, MAX_PAGE_SIZE, reloadList } from './fetchLinks';
import { linkQueue } from './linkQueue';

type Options = {
  /** Refetches the link even if it is cached. */
  refresh?: boolean;
  /** Return true when the result is no longer needed, to stop loading pages. */
  isCancelled: () => boolean;
};

/**
 * Loads a link into the cache. Resolves to its placement, or to undefined if the account has no such link. The service
 * has no query for a single link, so this searches the lists. The cached list may grow, but is never shortened or
 * swapped.
 */
export async function lookUpLink(
  client: ApolloClient,
  id: number,
  { refresh = false, isCancelled }: Options,
): Promise<Placement | undefined> {
  const { cache } = client;
  if (!Number.isInteger(id)) return undefined;

  async function search(signal: AbortSignal): Promise<Placement | undefined> {
    const hadList = readListStatus(cache) !== undefined;
    if (refresh) await refreshListedLink(client, id, signal);
    await loadUntil(client, () => isCancelled() || listedPlacement(cache, id) !== undefined, signal);
    if (isCancelled()) return undefined;
    const found = listedPlacement(cache, id) ?? (await fetchUnlistedLink(client, id, signal));
    if (found || !hadList) return found;
    // It may have been added or moved on another device since the first pages were loaded.
    await reloadList(client, signal);
    const placement = listedPlacement(cache, id);
    if (!placement) forgetDeletedLink(cache, id);
    return placement;
  }

  let placement: Placement | undefined;
  await linkQueue.read(async (signal) => {
    placement = await search(signal);
  });
  return placement;
}

const listedPlacement = (cache: ApolloCache, id: number) => findPlacement(readLinkList(cache)?.items ?? [], id);

/** Loads further pages of the cached list. Call it only from a task of `linkQueue`. */
export async function loadUntil(client: ApolloClient, isDone: () => boolean, signal: AbortSignal): Promise<void> {
  const { cache } = client;
  const status = readListStatus(cache) ?? LinkStatus.Active;
  while (!isDone()) {
    const skip = countCachedLinks(cache);
    if (skip >= (readLinkList(cache)?.totalCount ?? Infinity)) return;
    await loadPage(client, { status, skip, numberOfLinks: MAX_PAGE_SIZE }, signal);
    if (countCachedLinks(cache) === skip) return;
  }
}

/** Fetches a one-link page at the link's position. Reloads the whole list only if another link is there now. */
async function refreshListedLink(client: ApolloClient, id: number, signal: AbortSignal): Promise<void> {
  const { cache } = client;
  const status = readListStatus(cache);
  const placement = listedPlacement(cache, id);
  const topLevel = placement && listedPlacement(cache, placement.parent ?? id);
  if (!status || !topLevel) return;
  const { items } = await fetchPage(client, { status, skip: topLevel.position, numberOfLinks: 1 }, signal);
  const [link] = items;
  if (link && findPlacement(items, id)?.parent === placement.parent) writeLink(cache, link);
  else await reloadList(client, signal);
}
