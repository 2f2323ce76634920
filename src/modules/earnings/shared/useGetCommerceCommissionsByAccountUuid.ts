import { useApolloClient } from '@apollo/client/react';
import { Order } from '@/api/generated/enumerations';
import {
  GetCommerceCommissionsByAccountUuidDocument,
  useGetCommerceCommissionsByAccountUuidQuery,
} from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { fetchQuery } from '@/services/graphql/refetch';
import { CommissionTypeFilter, type TransactionStatusFilter, type WalletSortMethod } from './commissionFilters';
import { useRefetchEarnings } from './useRefetchEarnings';

const NUM_TRANSACTIONS_TO_FETCH = 10;

const orders: Record<WalletSortMethod, Order> = {
  newest: Order.Desc,
  oldest: Order.Asc,
  highest_commission: Order.ValueDesc,
  lowest_commission: Order.ValueAsc,
};

type Request = {
  /** Without it, commissions of every status. */
  filter?: readonly TransactionStatusFilter[];
  types?: readonly CommissionTypeFilter[];
  sortMethod?: WalletSortMethod;
};

const everyType = Object.values(CommissionTypeFilter);

/** The selected account's commissions, page by page. Undefined until those for the current filters have loaded. */
export function useGetCommerceCommissionsByAccountUuid({ filter, types = everyType, sortMethod }: Request = {}) {
  const { accountUuid } = useSelectedAccount();
  const client = useApolloClient();
  const variables = {
    accountUuid,
    skip: 0,
    limit: NUM_TRANSACTIONS_TO_FETCH,
    order: sortMethod ? orders[sortMethod] : null,
    statuses: filter && [...filter],
    types: [...types],
  };
  const { data, error, refetch } = useGetCommerceCommissionsByAccountUuidQuery({ variables, skip: !accountUuid });
  useLoggedError('useGetCommerceCommissionsByAccountUuid', error);
  const refetchEarnings = useRefetchEarnings();

  const page = data?.getCommerceCommissionsByAccountUuid;
  const commissions = page ? (page.records ?? []) : undefined;

  async function loadNextPage() {
    const request = {
      query: GetCommerceCommissionsByAccountUuidDocument,
      variables: { ...variables, skip: commissions?.length },
    };
    // While a `fetchMore` is pending, the list wouldn't follow a refresh or show the pages of other filters.
    const next = await fetchQuery(client, request, new AbortController().signal);
    client.writeQuery({ ...request, data: next });
    // The commissions have changed in the meantime, and the cache has dropped the page.
    if (next.getCommerceCommissionsByAccountUuid?.total !== page?.total) await refetchEarnings();
  }

  return {
    commissions,
    /** What all of them are worth, in minor units, not only those that have loaded. */
    total: page?.summary?.displayValue ?? 0,
    load: useLoadState({ data: commissions, error, refetch }),
    /** Missing on the last page. */
    onNextPage: commissions && commissions.length < (page?.total ?? 0) ? loadNextPage : undefined,
  };
}
