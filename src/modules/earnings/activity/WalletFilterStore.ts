/*
 * Holds the confirmed filters, which the chips read and the sheet writes. They start with the
 * newest first and nothing hidden.
 */
import { createAccountStore, hookFor } from '@/core/stores';
import { CommissionTypeFilter, TransactionStatusFilter, WalletSortMethod } from '../shared/commissionFilters';

export type WalletFilters = {
  sortBy: WalletSortMethod;
  /**
   * Lists what is shown, not what is hidden: an empty list shows no commissions.
   */
  transactionTypeFilters: readonly TransactionStatusFilter[];
  commissionTypeFilters: readonly CommissionTypeFilter[];
};

/** How the wallet's activity is sorted, and which commissions it shows. */
export const WalletFilterStore = createAccountStore<WalletFilters>(() => ({
  sortBy: WalletSortMethod.Newest,
  transactionTypeFilters: Object.values(TransactionStatusFilter),
  commissionTypeFilters: Object.values(CommissionTypeFilter),
}));

export const useWalletFilterStore = hookFor(WalletFilterStore);
