import type { ApolloClient } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { readLinkList, readListStatus } from '../cache/linkCache';
import { isSameList } from '../cache/shownLinks';
import type { Link, LinkMember } from '../Link';
import { linksAndMembers } from '../rules/linksAndMembers';
import { fetchPage, fetchRange, MAX_PAGE_SIZE } from './fetchLinks';
import { linkQueue } from './linkQueue';
import { loadUntil } from './lookUpLink';

type Options = {
  /** The links to find, at the top level or in collections. Without them, every active link is loaded. */
  searchedIds?: readonly number[];
  /** Return true when the result is no longer needed, to stop loading pages. */
  isCancelled: () => boolean;
};

/** Loads the active links that aren't cached. Resolves to those that aren't added to the cached list. */
export async function loadActiveLinks(client: ApolloClient, options: Options): Promise<Link[]> {
  let links: Link[] = [];
  await linkQueue.read(async (signal) => {
    links = await fetchMissingLinks(client, options, signal);
  });
  return links;
}

/** Every active link, as the service has confirmed it. Call it only from a task of `linkQueue`. */
export async function fetchActiveLinks(client: ApolloClient, signal: AbortSignal): Promise<Link[]> {
  const links = await fetchMissingLinks(client, { isCancelled: () => false }, signal);
  return [...links, ...activeLinksIn(readLinkList(client.cache)?.items)];
}

async function fetchMissingLinks(
  client: ApolloClient,
  { searchedIds, isCancelled }: Options,
  signal: AbortSignal,
): Promise<Link[]> {
  // A search leaves the cached list alone: the Links tab would render again with every page. So does a load while
  // that tab may show the archive.
  const isArchiveCached = readListStatus(client.cache) === LinkStatus.Archived;
  if (!searchedIds && !isArchiveCached) {
    await loadUntil(client, isCancelled, signal);
    return [];
  }

  const status = LinkStatus.Active;
  const firstPage = await fetchPage(client, { status, skip: 0, numberOfLinks: MAX_PAGE_SIZE }, signal);
  const cachedLinks = activeLinksIn(readLinkList(client.cache)?.items);
  if (isCancelled() || (searchedIds && hasLinks([...cachedLinks, ...firstPage.items], searchedIds))) {
    return firstPage.items;
  }
  const others = await fetchRange(client, { status, from: MAX_PAGE_SIZE, to: firstPage.totalCount }, signal);
  return [firstPage, ...others].flatMap(({ items }) => items);
}

/** None if these are the archive. */
export const activeLinksIn = (links: readonly Link[] = []): Link[] =>
  links.filter(({ status }) => isSameList(status, LinkStatus.Active));

/** The links and the members of collections. Of two with one id, the last. */
export const linksById = (links: readonly Link[]): ReadonlyMap<number, LinkMember> =>
  new Map(linksAndMembers(links).map((link) => [link.id, link]));

export function hasLinks(links: readonly Link[], ids: readonly number[]): boolean {
  const known = linksById(links);
  return ids.every((id) => known.has(id));
}
