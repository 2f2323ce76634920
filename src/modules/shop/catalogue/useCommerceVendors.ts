import { useMemo } from 'react';
import { useCommerceVendorsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';

/** Retailers, page by page. All screens share one list. Undefined until the first page has loaded. */
export function useCommerceVendors(first?: number) {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch, fetchMore } = useCommerceVendorsQuery({ variables: { accountUuid, first } });
  useLoggedError('useCommerceVendorsQuery', error);

  const connection = data?.commerceVendors;
  const { hasNextPage, endCursor } = connection?.pageInfo ?? {};
  return {
    vendors: useMemo(() => connection?.edges?.flatMap(({ node }) => node ?? []), [connection]),
    load: useLoadState({ data: connection, error, refetch }),
    /** For a `ListFrame`, or with `endCursor` for `useAllPages`. */
    onNextPage: hasNextPage ? () => fetchMore({ variables: { first, after: endCursor } }) : undefined,
    endCursor,
  };
}
