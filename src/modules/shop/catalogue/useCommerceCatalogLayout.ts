import { useMemo } from 'react';
import { useCommerceCatalogLayoutQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';

/** The main catalogue shows the first products of each section. A banner's layout shows them all. */
const FIRST_PRODUCTS = 6;

/** The catalogue's sections, page by page, or with an id those that a banner leads to. Undefined until they have loaded. */
export function useCommerceCatalogLayout(id?: string) {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch, fetchMore } = useCommerceCatalogLayoutQuery({
    variables: { accountUuid, id, firstSection: 3, firstVendor: 8, firstProduct: id ? undefined : FIRST_PRODUCTS },
    skip: !accountUuid,
  });
  useLoggedError('useCommerceCatalogLayout', error);

  const connection = data?.commerceCatalogLayout?.sections;
  const { hasNextPage, endCursor } = connection?.pageInfo ?? {};
  return {
    sections: useMemo(() => connection?.edges?.flatMap(({ node }) => node ?? []), [connection]),
    load: useLoadState({ data: connection, error, refetch }),
    /** For a `ListFrame`, or with `endCursor` for `useAllPages`. */
    onNextPage: hasNextPage ? () => fetchMore({ variables: { afterSection: endCursor } }) : undefined,
    endCursor,
  };
}
