import { combineLoads } from '@/modules/common';
import { formatWalletPrice } from './formatWalletPrice';
import { useGetCommerceCommissionsByAccountUuid } from './useGetCommerceCommissionsByAccountUuid';
import { useWalletBalance } from './useWalletBalance';

/** All that the selected account has earned. */
export function useTotalEarnings() {
  const wallet = useWalletBalance();
  const { total, ...earned } = useGetCommerceCommissionsByAccountUuid();
  const { isLoading, hasFailed } = combineLoads(wallet.load, earned.load);
  const { currency } = wallet.balance;
  return {
    /** False while it loads, and for an account without a wallet. */
    isKnown: !isLoading && !wallet.walletNotFound,
    hasFailed,
    /** In minor units. */
    total,
    currency,
    text: formatWalletPrice(total, currency),
  };
}
