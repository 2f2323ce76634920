/*
 * Queries recommendations for the selected account, logs an error, and returns the products with
 * their load state in the shape that `ProductList` takes.
 */
import { useGetCommerceProductRecommendationsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';

/** Products that suit the creator's shop. Undefined until they have loaded. */
export function useGetProductRecommendations(numberOfRecs: number) {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceProductRecommendationsQuery({
    variables: { accountUuid, numberOfRecs },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceProductRecommendationsQuery', error);
  // The load state is given the whole answer, not just its products. Without an account the query
  // is skipped, so `products` is undefined then too.
  const answer = data?.getCommerceProductRecommendations;
  return { products: answer?.storeProducts ?? undefined, load: useLoadState({ data: answer, error, refetch }) };
}
