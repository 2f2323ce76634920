import { useMemo } from 'react';
import { combineLoads } from '@/modules/common';
import { useGetCommerceCommissionsByAccountUuid } from '../shared/useGetCommerceCommissionsByAccountUuid';
import { useWalletBalance } from '../shared/useWalletBalance';
import { activityRows } from './activityRows';
import { useGetCommerceWalletPayoutHistory } from './useGetCommerceWalletPayoutHistory';
import { useWalletFilterStore, WalletFilterStore } from './WalletFilterStore';

/** Settles with the page, or as soon as the filters change: the list has other pages to load then. */
const loadWhileWanted = (loadPage: () => Promise<unknown>) =>
  new Promise((resolve, reject) => {
    const unsubscribe = WalletFilterStore.subscribe(resolve);
    void loadPage().then(resolve, reject).finally(unsubscribe);
  });

/** The commissions that match the filters, page by page, and all payouts below the last of them. */
export function useActivity() {
  const { sortBy, transactionTypeFilters, commissionTypeFilters } = useWalletFilterStore((state) => state);
  const { commissions, onNextPage, ...earned } = useGetCommerceCommissionsByAccountUuid({
    sortMethod: sortBy,
    filter: transactionTypeFilters,
    types: commissionTypeFilters,
  });
  const { payouts, ...paidOut } = useGetCommerceWalletPayoutHistory();
  // Commissions are in its currency.
  const wallet = useWalletBalance();
  const { currency } = wallet.balance;

  const isWalletKnown = !wallet.load.isLoading && !wallet.load.hasFailed;
  const shownCommissions = isWalletKnown ? commissions : undefined;
  // Later pages would push them down.
  const shownPayouts = onNextPage ? undefined : payouts;
  const rows = useMemo(
    () => (shownCommissions ? activityRows(shownCommissions, shownPayouts ?? [], currency) : []),
    [shownCommissions, shownPayouts, currency],
  );
  return {
    rows,
    onNextPage: onNextPage && (() => loadWhileWanted(onNextPage)),
    load: combineLoads(wallet.load, earned.load, paidOut.load),
  };
}
