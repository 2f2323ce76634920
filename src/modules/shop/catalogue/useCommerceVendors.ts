import { useCallback, useMemo } from 'react';
import { useCommerceVendorsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccountUuid } from '@/core/user/selectedAccount';
import { useLoadState } from '@/modules/common';

/** Retailers, page by page. All screens share one list. Undefined until the first page has loaded. */
export function useCommerceVendors(first?: number) {
  const accountUuid = useSelectedAccountUuid();
  const { data, error, refetch, fetchMore } = useCommerceVendorsQuery({ variables: { accountUuid, first } });
  useLoggedError('useCommerceVendorsQuery', error);

  const connection = data?.commerceVendors;
  const { hasNextPage, endCursor } = connection?.pageInfo ?? {};
  const loadNextPage = useCallback(
    () => fetchMore({ variables: { first, after: endCursor } }),
    [fetchMore, first, endCursor],
  );
  return {
    vendors: useMemo(() => connection?.edges?.flatMap(({ node }) => node ?? []), [connection]),
    load: useLoadState({ data: connection, error, refetch }),
    /** For a `ListFrame`, or for `useAllPages`. */
    onNextPage: hasNextPage ? loadNextPage : undefined,
  };
}
