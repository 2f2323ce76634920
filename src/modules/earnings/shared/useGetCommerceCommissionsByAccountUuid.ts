import { useGetCommerceCommissionsByAccountUuidQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';

const NUM_TRANSACTIONS_TO_FETCH = 10;

export const CommissionTypeFilter = { Shops: 'shop', Links: 'link' } as const;
export type CommissionTypeFilter = (typeof CommissionTypeFilter)[keyof typeof CommissionTypeFilter];

/** The selected account's commissions of these types, with their total in minor units. */
export function useGetCommerceCommissionsByAccountUuid({ types }: { types: CommissionTypeFilter[] }) {
  const { accountUuid } = useSelectedAccount();
  const commissions = useGetCommerceCommissionsByAccountUuidQuery({
    variables: { accountUuid, skip: 0, limit: NUM_TRANSACTIONS_TO_FETCH, order: null, types },
    skip: !accountUuid,
  });
  const { error } = commissions;
  useLoggedError('useGetCommerceCommissionsByAccountUuid', error);
  return commissions;
}
