import type { ApolloClient } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { readLinkList, readListStatus } from '../cache/linkCache';
import { isSameList } from '../cache/shownLinks';
import type { Link, LinkMember } from '../Link';
import { fetchPage, MAX_PAGE_SIZE } from './fetchLinks';
import { linkQueue } from './linkQueue';
import { loadUntil } from './lookUpLink';

type Options = {
  /** Stops once these are found, at the top level or in a collection. Without them, all links are loaded. */
  searchedIds?: readonly number[];
  /** Return true when the result is no longer needed, to stop loading pages. */
  isCancelled: () => boolean;
};

/** Loads the remaining pages of active links into the cached list. Resolves to the links that can't be added to it. */
export async function loadActiveLinks(client: ApolloClient, { searchedIds, isCancelled }: Options): Promise<Link[]> {
  const { cache } = client;
  const uncachedLinks: Link[] = [];
  const isDone = () => {
    const links = [...activeLinksIn(readLinkList(cache)?.items), ...uncachedLinks];
    return isCancelled() || (searchedIds !== undefined && hasLinks(links, searchedIds));
  };

  await linkQueue.read(async (signal) => {
    uncachedLinks.length = 0;
    const cachedStatus = readListStatus(cache);
    // The Links tab may show the archive, whose list must stay in the cache.
    const isArchiveCached = cachedStatus === LinkStatus.Archived;
    if (!isArchiveCached) await loadUntil(client, isDone, signal);
    // A link that another device has added since the first pages were loaded is above them.
    const mayBeOutdated = cachedStatus !== undefined && searchedIds !== undefined;
    if (!isArchiveCached && !mayBeOutdated) return;
    for (let skip = 0, total = Infinity; skip < total && !isDone(); skip += MAX_PAGE_SIZE) {
      const page = await fetchPage(client, { status: LinkStatus.Active, skip, numberOfLinks: MAX_PAGE_SIZE }, signal);
      total = page.totalCount;
      uncachedLinks.push(...page.items);
    }
  });
  return uncachedLinks;
}

/** None if these are the archive. */
export const activeLinksIn = (links: readonly Link[] = []): Link[] =>
  links.filter(({ status }) => isSameList(status, LinkStatus.Active));

/** The links and the members of collections. Of two with one id, the last. */
export const linksById = (links: readonly Link[]): ReadonlyMap<number, LinkMember> =>
  new Map(links.flatMap((link) => [link, ...(link.children ?? [])]).map((link) => [link.id, link]));

export function hasLinks(links: readonly Link[], ids: readonly number[]): boolean {
  const known = linksById(links);
  return ids.every((id) => known.has(id));
}
