import { Order } from '@/api/generated/enumerations';
import { useGetCommerceCommissionsByAccountUuidQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { CommissionTypeFilter, type TransactionStatusFilter, type WalletSortMethod } from './commissionFilters';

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
  const { data, error, refetch, fetchMore } = useGetCommerceCommissionsByAccountUuidQuery({
    variables: {
      accountUuid,
      skip: 0,
      limit: NUM_TRANSACTIONS_TO_FETCH,
      order: sortMethod ? orders[sortMethod] : null,
      statuses: filter && [...filter],
      types: [...types],
    },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceCommissionsByAccountUuid', error);

  const page = data?.getCommerceCommissionsByAccountUuid;
  const commissions = page ? (page.records ?? []) : undefined;

  async function loadNextPage() {
    const next = await fetchMore({ variables: { skip: commissions?.length } });
    // The commissions have changed in the meantime, and the cache has dropped the page.
    if (next.data?.getCommerceCommissionsByAccountUuid?.total !== page?.total) await refetch();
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
