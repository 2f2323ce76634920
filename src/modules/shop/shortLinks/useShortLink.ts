import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { useLogger } from '@/core/monitoring/Logger';
import { Environment } from '@/core/settings/Environment';
import { createAccountStore, hookFor } from '@/core/stores';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { getProfileUriFromUser, getUsernameFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { watchAccount } from '@/services/graphql/watchAccount';
import { shortLinkRequests, type ShortLink, type ShortLinkTarget } from './shortLinkRequests';

/** Short links by target, so that the next screen shows one at once. */
const ShortLinkStore = createAccountStore<Readonly<Record<string, string>>>(() => ({}));
const useShortLinkStore = hookFor(ShortLinkStore);

/** Requests under way, by target. A screen can need the same link in two places. */
const pending = new Map<string, Promise<ShortLink>>();

function requestOnce(key: string, send: () => Promise<ShortLink>): Promise<ShortLink> {
  const request = pending.get(key) ?? send().finally(() => pending.delete(key));
  pending.set(key, request);
  return request;
}

/**
 * The short link of a collection, a post or a product, which the service makes on request. Without one it is the item's
 * URL on the creator's page. Empty while loading, and without an id.
 */
export function useShortLink(target: ShortLinkTarget, id: string | undefined) {
  const client = useApolloClient();
  const logger = useLogger();
  const hasUsername = useUserStore(({ user }) => getUsernameFromUser(user) !== '');
  const profileUrl = useUserStore(({ user }) => getProfileUriFromUser(user));
  const key = `${target} ${id}`;
  const shortLink = useShortLinkStore((links) => links[key]);
  const [failedKey, setFailedKey] = useState<string>();
  const isNeeded = Boolean(id) && hasUsername && !shortLink;

  useEffect(() => {
    if (!isNeeded || !id) return;
    const { name, create } = shortLinkRequests[target];
    const hasAccountChanged = watchAccount();
    void requestOnce(key, () => create(client.mutate, selectedAccountUuid(), id))
      .catch((error: unknown) => logger.error(name, error))
      .then((created) => {
        if (hasAccountChanged()) return;
        if (created?.shortId) {
          ShortLinkStore.setState({ [key]: `${Environment.CORVA_SERVICE_ENDPOINT}/${created.shortId}` });
        } else setFailedKey(key);
      });
  }, [isNeeded, target, id, key, client, logger]);

  const hasFailed = failedKey === key;
  const fallback = hasFailed && id ? `${profileUrl}${shortLinkRequests[target].pathOnProfile(id)}` : '';
  return { shortLink: shortLink ?? fallback, loading: isNeeded && !hasFailed };
}
