import { CatalogSearchChannel, CatalogSearchInitiator } from '@/api/generated/enumerations';
import { useSearchCommerceProductsQuery } from '@/api/generated/operations';
import type { CommerceCatalogSearchFilterInput } from '@/api/generated/types';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';

type Search = {
  filters: CommerceCatalogSearchFilterInput;
  pageSize?: number;
  blendResults?: boolean;
  /** For a search that runs at each keystroke: caching all products would take longer than showing the first. */
  fetchPolicy?: 'no-cache';
};

/** The catalogue's products for a search. Undefined until those for the current filters have loaded. */
export function useSearchCommerceProducts({ filters, pageSize = 120, blendResults, fetchPolicy }: Search) {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useSearchCommerceProductsQuery({
    variables: {
      input: {
        accountUuid,
        page: 0,
        pageSize,
        initiator: CatalogSearchInitiator.User,
        channel: CatalogSearchChannel.MobileApp,
        blendResults,
        filters,
      },
    },
    skip: !accountUuid,
    fetchPolicy,
  });
  useLoggedError('useSearchCommerceProductsQuery failed', error);

  const products = data?.getCommerceCatalogProducts?.storeProducts ?? undefined;
  return { products, load: useLoadState({ data: products, error, refetch }) };
}
