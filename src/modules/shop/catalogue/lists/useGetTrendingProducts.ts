import { useGetCommerceTrendingProductsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';

/** What creators are adding to their shops at the moment. Undefined until they have loaded. */
export function useGetTrendingProducts() {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceTrendingProductsQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceTrendingProductsQuery', error);
  const answer = data?.getCommerceTrendingProducts;
  return { products: answer?.storeProducts ?? undefined, load: useLoadState({ data: answer, error, refetch }) };
}
