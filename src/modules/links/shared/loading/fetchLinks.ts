import type { ApolloClient } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { GetLinksDocument } from '@/api/generated/operations';
import { EmptyResponse } from '@/services/graphql/emptyResponse';
import { fetchQuery, untilAtRest, type Refetch } from '@/services/graphql/refetch';
import {
  countCachedLinks,
  isListed,
  PAGE_SIZE,
  readLink,
  readLinkList,
  readLinkOrder,
  readListStatus,
  writeLink,
  writePage,
  type Page,
} from '../cache/linkCache';
import { findPlacement, type Placement } from '../cache/placement';
import { isSameList } from '../cache/shownLinks';
import { UnlistedLinkStore } from '../cache/UnlistedLinkStore';
import type { LinkList } from '../Link';
import { updateLinkAppSettingsStore } from '../linkApps/updateLinkAppSettingsStore';
import { pauseLinkStoreSync, syncLinkStore } from '../store/syncLinkStore';
import { forgetDeletedLink } from './deletedLinks';

// The requests behind `loadLinks` and `lookUpLink`. Call them only from a task of `linkQueue`.

export const MAX_PAGE_SIZE = 100;
const TWO_FRAMES = 33;

/** Bypasses the cache, which would otherwise assemble the whole list again for each page's variables. */
export async function fetchPage(client: ApolloClient, variables: Page, signal: AbortSignal): Promise<LinkList> {
  const { getLinks } = await fetchQuery(client, { query: GetLinksDocument, variables }, signal);
  if (!getLinks) throw new EmptyResponse('getLinks');
  return getLinks;
}

/** Fetches the pages from one position to another at the same time. Like `fetchPage`, it bypasses the cache. */
export function fetchRange(
  client: ApolloClient,
  { status, from, to }: { status: LinkStatus; from: number; to: number },
  signal: AbortSignal,
): Promise<LinkList[]> {
  const requests: Promise<LinkList>[] = [];
  for (let skip = from; skip < to; skip += MAX_PAGE_SIZE) {
    requests.push(fetchPage(client, { status, skip, numberOfLinks: Math.min(MAX_PAGE_SIZE, to - skip) }, signal));
  }
  return Promise.all(requests);
}

/** A first page replaces the cached list; a later one is appended. */
export async function loadPage(client: ApolloClient, page: Page, signal: AbortSignal): Promise<void> {
  await cachePage(client, page, await fetchPage(client, page, signal));
}

async function cachePage({ cache }: ApolloClient, page: Page, list: LinkList): Promise<void> {
  pauseLinkStoreSync();
  writePage(cache, page, list);
  // The screen and the store each read the whole list. Doing both in one frame would drop frames during a long scroll.
  if (page.skip > 0) await new Promise((resolve) => setTimeout(resolve, TWO_FRAMES));
  syncLinkStore(cache);
  void updateLinkAppSettingsStore(readLinkList(cache)?.items ?? []);
}

/** Refetches the loaded links and replaces the list in one write, so it never shrinks in between. */
export async function reloadList(client: ApolloClient, signal: AbortSignal, isAwaited = true): Promise<void> {
  const { cache } = client;
  const status = readListStatus(cache);
  if (!status) return;
  const loaded = readLinkOrder(cache);
  const count = Math.max(PAGE_SIZE, loaded.items.length, countCachedLinks(cache, { optimistic: true }));

  const pages = await fetchRange(client, { status, from: 0, to: count }, signal);
  // New links push the last loaded ones further down, and a pending drop may refer to those.
  const addedCount = (pages[0]?.totalCount ?? 0) - loaded.totalCount;
  const range = { status, from: count, to: loaded.items.length + addedCount };
  pages.push(...(await fetchRange(client, range, signal)));

  if (!isAwaited) await untilAtRest(signal);
  const list = pages.reduce((all, page) => ({ ...page, items: [...all.items, ...page.items] }));
  await cachePage(client, { status, skip: 0, numberOfLinks: count }, list);
}

/** Searches the list that isn't cached (active links or archive), and caches only the link that it finds. */
export async function fetchUnlistedLink(
  client: ApolloClient,
  id: number,
  signal: AbortSignal,
): Promise<Placement | undefined> {
  const status = readListStatus(client.cache) === LinkStatus.Archived ? LinkStatus.Active : LinkStatus.Archived;
  for (let skip = 0, total = Infinity; skip < total; skip += MAX_PAGE_SIZE) {
    const { items, totalCount } = await fetchPage(client, { status, skip, numberOfLinks: MAX_PAGE_SIZE }, signal);
    total = totalCount;
    const placement = findPlacement(items, id, skip);
    const topLevelLink = placement && items.find((link) => link.id === (placement.parent ?? id));
    if (!topLevelLink) continue;
    writeLink(client.cache, topLevelLink);
    UnlistedLinkStore.getState().setPlacement(id, placement);
    return placement;
  }
  return undefined;
}

/** Refetches every loaded link, after a change whose outcome is unknown. */
export const refetchLinks: Refetch = async (client, signal, isAwaited = false) => {
  const { cache } = client;
  await reloadList(client, signal, isAwaited);
  const { placements, setPlacement } = UnlistedLinkStore.getState();
  for (const id of placements.keys()) {
    const link = readLink(cache, id);
    if (!link || isListed(cache, id) || isSameList(link.status, readListStatus(cache))) setPlacement(id, undefined);
    else if (!(await fetchUnlistedLink(client, id, signal))) forgetDeletedLink(cache, id);
  }
};
