/*
 * Loads the selected account's storefront and splits it into posts, items and collections for the
 * screens. The query result feeds the lists, the error log and the load state, while rereads and
 * refreshes go through `shopQueue`, which also orders the shop's changes.
 */
import { useApolloClient } from '@apollo/client/react';
import {
  GetCommerceStoreItemsForAccountDocument,
  useGetCommerceStoreItemsForAccountQuery,
} from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { shopQueue } from './shopQueue';
import { usePrepareFirstChange } from './usePrepareFirstChange';

/** What the selected account's shop shows. The lists are undefined until they have loaded. */
export function useStoreItems() {
  const client = useApolloClient();
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceStoreItemsForAccountQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceStoreItemsForAccountQuery', error);
  const shop = data?.getCommerceStoreItemsForAccount;
  useRereadOnReturn(shopQueue, Boolean(shop));
  // Waits for `shop`, because the early read is only of use once there are records in the cache.
  usePrepareFirstChange(GetCommerceStoreItemsForAccountDocument, accountUuid, Boolean(shop));
  return {
    posts: shop?.posts ?? undefined,
    items: shop?.items ?? undefined,
    collections: shop?.items?.filter((item) => item.__typename === 'CommerceCollection'),
    load: useLoadState({ data: shop, error, refetch }, () => shopQueue.refresh(client)),
  };
}
