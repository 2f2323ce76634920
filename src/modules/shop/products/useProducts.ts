import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import {
  GetCommerceStoreProductsForAccountDocument,
  useGetCommerceStoreProductsForAccountQuery,
} from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { shopQueue } from '../storefront/shopQueue';
import { usePrepareFirstChange } from '../storefront/usePrepareFirstChange';

/** All of the creator's products, in the shop or not. Undefined until they have loaded. */
export function useProducts() {
  const client = useApolloClient();
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceStoreProductsForAccountQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceStoreProductsForAccountQuery', error);

  const products = data?.getCommerceStoreProductsForAccount?.storeProducts ?? undefined;
  usePrepareFirstChange(GetCommerceStoreProductsForAccountDocument, accountUuid, Boolean(products));
  const standaloneProducts = useMemo(() => products?.filter(({ addedStandalone }) => addedStandalone), [products]);
  return {
    products,
    standaloneProducts,
    load: useLoadState({ data: products, error, refetch }, () => shopQueue.refresh(client)),
  };
}
