import { useGetCommerceWalletQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { deviceCountry } from '@/platform/locale';
import { isNotFound } from '@/services/graphql/isNotFound';

/** The selected account's money that is available for payout. */
export function useWalletBalance() {
  const { accountUuid } = useSelectedAccount();
  const { data, error, loading } = useGetCommerceWalletQuery({
    variables: { accountUuid, country: deviceCountry },
    skip: !accountUuid,
  });
  // An account without a wallet is no failure of the app.
  const walletNotFound = isNotFound(error);
  useLoggedError('useGetCommerceWallet', walletNotFound ? undefined : error);

  const balance = data?.getCommerceWallet?.balances?.[0];
  return {
    isLoading: loading && !data,
    /** In minor units. */
    balance: { amount: balance?.amount ?? 0, currency: balance?.currency ?? 'USD' },
    walletNotFound,
    error: Boolean(error),
  };
}
