import type { ApolloCache, ApolloClient } from '@apollo/client';
import type { LinkStatus } from '@/api/generated/enumerations';
import { GetLinksDocument } from '@/api/generated/operations';
import type { GetLinksQueryVariables } from '@/api/generated/types';
import { watchAccount } from '@/services/graphql/watchAccount';
import { countCachedLinks, firstPageOf, readLinkList } from '../cache/linkCache';
import { linkQueue } from '../changes/linkQueue';
import { updateLinkAppSettingsStore } from '../linkApps/updateLinkAppSettingsStore';
import { keepListInStore } from '../store/keepInStore';

const TWO_FRAMES = 33;

/** Replaces the cached list. */
export const loadFirstPage = (client: ApolloClient, status: LinkStatus) => load(client, () => firstPageOf(status));

export const loadNextPage = (
  client: ApolloClient,
  status: LinkStatus,
  numberOfLinks = firstPageOf(status).numberOfLinks,
) =>
  // Counted when its turn has come: the changes before it may have taken links away.
  load(client, () => ({ numberOfLinks, skip: countCachedLinks(client.cache), status }));

function load(client: ApolloClient, page: () => GetLinksQueryVariables): Promise<void> {
  const isOver = watchAccount();
  return linkQueue(async () => {
    if (isOver()) return;
    try {
      const request = { query: GetLinksDocument, variables: page() };
      // Left to the client, each page would have the whole list put together anew under its own variables.
      const { data } = await client.query({ ...request, fetchPolicy: 'no-cache' });
      if (!data || isOver()) return;
      client.cache.writeQuery({ ...request, data });
      // The screen and the store each read the whole list. Both in one frame would show as a jolt in a long one.
      await new Promise((resolve) => setTimeout(resolve, TWO_FRAMES));
      passOnLinks(client.cache);
    } catch (error) {
      if (!isOver()) throw error;
    }
  });
}

/** Gives the loaded links to those who need them outside the list, as the service has confirmed them. */
export function passOnLinks(cache: ApolloCache): void {
  keepListInStore(cache);
  void updateLinkAppSettingsStore(readLinkList(cache)?.items ?? []);
}
