import { useGetCommerceWalletQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useLoadState } from '@/modules/common';
import { deviceCountry } from '@/platform/locale';
import { isNotFound } from '@/services/graphql/isNotFound';

/** The selected account's wallet, with the money that is available for payout. */
export function useWalletBalance() {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceWalletQuery({
    variables: { accountUuid, country: deviceCountry },
    skip: !accountUuid,
  });
  // An account without a wallet is no failure of the app.
  const walletNotFound = isNotFound(error);
  useLoggedError('useGetCommerceWallet', walletNotFound ? undefined : error);

  const wallet = data?.getCommerceWallet;
  const balance = wallet?.balances?.[0];
  return {
    load: useLoadState({ data: wallet ?? (walletNotFound || undefined), error, refetch }),
    /** In minor units. */
    balance: { amount: balance?.amount ?? 0, currency: balance?.currency ?? 'USD' },
    /** The account at the payment company. Missing until the creator has begun to set it up. */
    connection: wallet?.connection ?? undefined,
    walletNotFound,
  };
}
