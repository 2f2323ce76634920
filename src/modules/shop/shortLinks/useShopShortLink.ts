import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useState } from 'react';
import { useLogger } from '@/core/monitoring/Logger';
import { Environment } from '@/core/settings/Environment';
import { createAccountStore, hookFor } from '@/core/stores';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { getProfileUriFromUser, getUsernameFromUser } from '@/core/user/User';
import { UserStore, useUserStore } from '@/core/user/UserStore';
import { watchAccount } from '@/services/graphql/watchAccount';
import { shortLinkRequests, type ShortLink, type ShortLinkTarget } from './shortLinkRequests';

/** Short links by target, so that the next screen shows one at once. */
const ShopShortLinkStore = createAccountStore<Readonly<Record<string, string>>>(() => ({}));
const useShopShortLinkStore = hookFor(ShopShortLinkStore);

/** Requests under way, by target. A screen can need the same link in two places. */
const pending = new Map<string, Promise<ShortLink>>();

function requestOnce(key: string, send: () => Promise<ShortLink>): Promise<ShortLink> {
  const request = pending.get(key) ?? send().finally(() => pending.delete(key));
  pending.set(key, request);
  return request;
}

const keyOf = (target: ShortLinkTarget, id: string | undefined): string => `${target} ${id}`;

/**
 * Returns the function that resolves to an item's short link, which the service makes on request. Without one it is the
 * item's URL on the creator's page.
 */
export function useFetchShopShortLink() {
  const client = useApolloClient();
  const logger = useLogger();
  // A sheet that slides away after an account switch still renders, and its items aren't those of the next account.
  const [hasAccountChanged] = useState(watchAccount);

  return useCallback(
    async (target: ShortLinkTarget, id: string): Promise<string> => {
      const { user } = UserStore.getState();
      if (getUsernameFromUser(user) === '' || hasAccountChanged()) return '';
      const key = keyOf(target, id);
      const known = ShopShortLinkStore.getState()[key];
      if (known) return known;

      const { name, create, pathOnProfile } = shortLinkRequests[target];
      const created = await requestOnce(key, () => create(client.mutate, selectedAccountUuid(), id)).catch(
        (error: unknown) => logger.error(name, error),
      );
      if (hasAccountChanged()) return '';
      if (!created?.shortId) return `${getProfileUriFromUser(user)}${pathOnProfile(id)}`;
      const shortLink = `${Environment.CORVA_SERVICE_ENDPOINT}/${created.shortId}`;
      ShopShortLinkStore.setState({ [key]: shortLink });
      return shortLink;
    },
    [client, logger, hasAccountChanged],
  );
}

/** The short link of a collection, a post or a product. Empty while loading, and without an id. */
export function useShopShortLink(target: ShortLinkTarget, id: string | undefined) {
  const fetchShortLink = useFetchShopShortLink();
  const hasUsername = useUserStore(({ user }) => getUsernameFromUser(user) !== '');
  const key = keyOf(target, id);
  const shortLink = useShopShortLinkStore((links) => links[key]);
  const [fetched, setFetched] = useState({ key: '', url: '' });
  const isNeeded = Boolean(id) && hasUsername && !shortLink;

  useEffect(() => {
    if (isNeeded && id) void fetchShortLink(target, id).then((url) => setFetched({ key, url }));
  }, [isNeeded, target, id, key, fetchShortLink]);

  const isFetched = fetched.key === key;
  return { shortLink: shortLink ?? (isFetched ? fetched.url : ''), loading: isNeeded && !isFetched };
}
