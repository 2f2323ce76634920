/*
 * Loads the posts and items of the selected account's shop, and passes on the query's loading
 * state, error and refetch.
 */
import { useEffect } from 'react';
import { useGetCommerceStoreItemsForAccountQuery } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';

/** What the selected account's shop shows. Both lists are undefined until they have loaded. */
export function useStoreItems() {
  const logger = useLogger();
  const accountUuid = useUserStore(({ user }) => user?.selectedAccount?.uuid) ?? '';
  const { data, loading, error, refetch } = useGetCommerceStoreItemsForAccountQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  // Runs as an effect, so an error is logged when it appears and not again on each render.
  useEffect(() => {
    if (error) logger.error('useGetCommerceStoreItemsForAccountQuery', error);
  }, [error, logger]);
  // A null list becomes undefined too, so undefined alone doesn't mean that loading is still going
  // on.
  const shop = data?.getCommerceStoreItemsForAccount;
  return { posts: shop?.posts ?? undefined, items: shop?.items ?? undefined, loading, error, refetch };
}
