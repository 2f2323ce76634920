import { formatWalletPrice } from './formatWalletPrice';
import { useGetCommerceCommissionsByAccountUuid } from './useGetCommerceCommissionsByAccountUuid';
import { useWalletBalance } from './useWalletBalance';

/** All that the selected account has earned. */
export function useTotalEarnings() {
  const wallet = useWalletBalance();
  const { total, load } = useGetCommerceCommissionsByAccountUuid();
  const { currency } = wallet.balance;
  return {
    /** False while it loads, and for an account without a wallet. */
    isKnown: !wallet.load.isLoading && !load.isLoading && !wallet.walletNotFound,
    hasFailed: wallet.load.hasFailed || load.hasFailed,
    /** In minor units. */
    total,
    currency,
    text: formatWalletPrice(total, currency),
  };
}
