/*
 * Loads the selected account's products with a query and derives two lists from them: those left
 * after the exclusions, and the standalone ones among these. The query is skipped while there is
 * no account. The hooks for rereading and for the first change are told whether a list has
 * arrived, and the refresh given to the load state goes through shopQueue.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import {
  GetCommerceStoreProductsForAccountDocument,
  useGetCommerceStoreProductsForAccountQuery,
} from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { shopQueue } from '../storefront/shopQueue';
import { usePrepareFirstChange } from '../storefront/usePrepareFirstChange';

/**
 * One shared array as the default keeps its identity between renders, so the memoised lists are
 * not rebuilt. A caller that builds a new array on each render gives up that benefit.
 */
const none: readonly string[] = [];

/** The creator's products, in the shop or not, without those with the given ids. Undefined until they have loaded. */
export function useProducts(excludedIds = none) {
  const client = useApolloClient();
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceStoreProductsForAccountQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceStoreProductsForAccountQuery', error);

  // A null list becomes undefined and counts as not loaded, whereas an empty list counts as
  // loaded.
  const all = data?.getCommerceStoreProductsForAccount?.storeProducts ?? undefined;
  useRereadOnReturn(shopQueue, Boolean(all));
  usePrepareFirstChange(GetCommerceStoreProductsForAccountDocument, accountUuid, Boolean(all));
  const products = useMemo(() => all?.filter(({ id }) => !excludedIds.includes(id)), [all, excludedIds]);
  // Filtered from products and not from all, so the exclusions hold here too.
  const standaloneProducts = useMemo(() => products?.filter(({ addedStandalone }) => addedStandalone), [products]);
  return {
    products,
    standaloneProducts,
    load: useLoadState({ data: products, error, refetch }, () => shopQueue.refresh(client)),
  };
}
