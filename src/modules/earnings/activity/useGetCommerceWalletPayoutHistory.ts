/*
 * Loads the payouts of the selected account for the device's country and pairs them with a load
 * state that offers a retry. Without an account the query is skipped, and errors are logged.
 */
import { useGetCommerceWalletPayoutHistoryQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { deviceCountry } from '@/platform/locale';

/** What has been paid out to the selected account, newest first. Undefined until it has loaded. */
export function useGetCommerceWalletPayoutHistory() {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceWalletPayoutHistoryQuery({
    variables: { accountUuid, country: deviceCountry },
    skip: !accountUuid,
  });
  useLoggedError('useGetCommerceWalletPayoutHistory', error);

  const history = data?.getCommerceWalletPayoutHistory;
  // A history without totals becomes an empty list, which counts as loaded. Undefined is left for
  // a history that isn't there.
  const payouts = history ? (history.payoutTotals ?? []) : undefined;
  return { payouts, load: useLoadState({ data: payouts, error, refetch }) };
}
