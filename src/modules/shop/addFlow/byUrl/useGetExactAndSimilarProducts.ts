/*
 * Runs one query for a URL and the selected account, and maps the answer to shop products, each
 * tagged with the way it was found. Callers get the products together with a flag for a refused
 * URL and the load state.
 */
import { useMemo } from 'react';
import { useGetCommerceStoreProductAndSimilarProductsDetailsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { hasErrorCode } from '@/services/graphql/hasErrorCode';
import { mapProductFragmentToShopProduct } from '../../products/shopProduct';

export type ProductLookup = ReturnType<typeof useGetExactAndSimilarProducts>;

/**
 * What the service finds for a URL: a product made from the page itself, the same product in the catalogue, and similar
 * ones. `products` is undefined until they have loaded.
 */
export function useGetExactAndSimilarProducts(url: string | undefined) {
  const { accountUuid } = useSelectedAccount();
  // Skipped without a URL or an account, so the fallback for `url` only satisfies the type of the
  // variable.
  const { data, error, refetch } = useGetCommerceStoreProductAndSimilarProductsDetailsQuery({
    variables: { url: url ?? '', accountUuid },
    skip: !url || !accountUuid,
  });
  // A refused URL is an answer to show to the user, so it stays out of the error log.
  // `useLoadState` still receives it as an error.
  const isUnsafe = hasErrorCode(error, 'UNSAFE_URL');
  useLoggedError('useGetCommerceStoreProductDetails', isUnsafe ? undefined : error);

  const found = data?.getCommerceStoreProductAndSimilarProductsDetails;
  // Depends on `found` alone, so the mapped products keep their identity between renders until the
  // answer changes.
  const products = useMemo(() => {
    if (!found) return undefined;
    const { customProduct, exactProduct, similarProducts } = found;
    return {
      customProduct: customProduct ? mapProductFragmentToShopProduct(customProduct, 'CUSTOM_PRODUCT') : undefined,
      exactProduct: exactProduct ? mapProductFragmentToShopProduct(exactProduct, 'EXACT_PRODUCT') : undefined,
      similarProducts: (similarProducts ?? []).map((product) =>
        mapProductFragmentToShopProduct(product, 'SIMILAR_PRODUCTS'),
      ),
    };
  }, [found]);
  return { products, isUnsafe, load: useLoadState({ data: found, error, refetch }) };
}
