import { useTranslation } from '@/i18n/useTranslation';
import { combineLoads } from '@/modules/common';
import { TransactionStatusFilter } from '../shared/commissionFilters';
import { formatWalletPrice } from '../shared/formatWalletPrice';
import { useGetCommerceCommissionsByAccountUuid } from '../shared/useGetCommerceCommissionsByAccountUuid';
import { useWalletBalance } from '../shared/useWalletBalance';

const pendingStatuses = [TransactionStatusFilter.Pending, TransactionStatusFilter.Locked];

/** The wallet's figures. They are right only once all of them have loaded. */
export function useBalance() {
  const { t } = useTranslation();
  const wallet = useWalletBalance();
  const all = useGetCommerceCommissionsByAccountUuid();
  const pending = useGetCommerceCommissionsByAccountUuid({ filter: pendingStatuses });
  const { amount: available, currency } = wallet.balance;
  const unpaid = available + pending.total;
  const format = (amount: number) => formatWalletPrice(amount, currency) ?? t('Wallet:na');
  return {
    load: combineLoads(wallet.load, all.load, pending.load),
    total: format(all.total),
    available: format(available),
    pending: format(pending.total),
    /** From 0 to 1. Undefined if there is no money to be paid out. */
    availableShare: unpaid > 0 ? available / unpaid : undefined,
  };
}
