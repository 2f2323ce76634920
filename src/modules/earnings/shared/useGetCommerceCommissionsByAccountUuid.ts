import { useEffect } from 'react';
import { useGetCommerceCommissionsByAccountUuidQuery } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';

const NUM_TRANSACTIONS_TO_FETCH = 10;

export const CommissionTypeFilter = { Shops: 'shop', Links: 'link' } as const;
export type CommissionTypeFilter = (typeof CommissionTypeFilter)[keyof typeof CommissionTypeFilter];

/** The selected account's commissions of these types, with their total in minor units. */
export function useGetCommerceCommissionsByAccountUuid({ types }: { types: CommissionTypeFilter[] }) {
  const logger = useLogger();
  const accountUuid = useUserStore(({ user }) => user?.selectedAccount?.uuid) ?? '';
  const commissions = useGetCommerceCommissionsByAccountUuidQuery({
    variables: { accountUuid, skip: 0, limit: NUM_TRANSACTIONS_TO_FETCH, order: null, types },
    skip: !accountUuid,
  });
  const { error } = commissions;
  useEffect(() => {
    if (error) logger.error('useGetCommerceCommissionsByAccountUuid', error);
  }, [error, logger]);
  return commissions;
}
