import { isValueOf } from '@/api/enumeration';
import { CommissionRecordStatus } from '@/api/generated/enumerations';
import type { CommissionFragment, GetCommerceWalletPayoutHistoryQuery } from '@/api/generated/types';
import type { WalletTransaction } from '../shared/WalletTransaction';
import { formatWalletDate, localDay } from './walletDates';

type PayoutHistory = NonNullable<GetCommerceWalletPayoutHistoryQuery['getCommerceWalletPayoutHistory']>;
type Payout = NonNullable<PayoutHistory['payoutTotals']>[number];

/** The heading of a day, or one of its transactions. */
export type ActivityRow =
  | { key: string; heading: string }
  | { key: string; transaction: WalletTransaction; isFirstOfDay: boolean };

const convertCommissionToTransaction = (commission: CommissionFragment, currency: string): WalletTransaction => ({
  type: commission.type,
  title: commission.description,
  date: commission.displayDate,
  earningAmount: commission.displayValue,
  currency,
  // There is no text for a status that this version of the app doesn't know.
  status: isValueOf(CommissionRecordStatus, commission.status) ? commission.status : undefined,
  quantity: commission.quantity,
  thumbnailUrl: commission.imageUrl,
  displayRate: commission.displayRate,
  listValue: commission.listValue,
});

const convertPayoutToTransaction = (payout: Payout, walletCurrency: string): WalletTransaction => ({
  type: 'payout',
  date: payout.createdAt,
  earningAmount: payout.amount,
  currency: payout.currency ?? walletCurrency,
  paymentProcessor: payout.processor,
});

/** Payouts have days of their own, below all commissions. */
export const activityRows = (
  commissions: readonly CommissionFragment[],
  payouts: readonly Payout[],
  currency: string,
): ActivityRow[] => [
  ...groupByDay(
    'commission',
    commissions.map((commission) => convertCommissionToTransaction(commission, currency)),
  ),
  ...groupByDay(
    'payout',
    payouts.map((payout) => convertPayoutToTransaction(payout, currency)),
  ),
];

/** A day stands where its first transaction is, with all others of that day below it. */
function groupByDay(name: string, transactions: readonly WalletTransaction[]): ActivityRow[] {
  const days = new Map<string, ActivityRow[]>();
  transactions.forEach((transaction, index) => {
    const date = transaction.date ?? '';
    const day = localDay(date);
    // Two sales can be alike, so only their positions tell them apart.
    const key = `${name} ${index}`;
    const rows = days.get(day) ?? [{ key: `day of ${key}`, heading: formatWalletDate(date) }];
    days.set(day, [...rows, { key, transaction, isFirstOfDay: rows.length === 1 }]);
  });
  return [...days.values()].flat();
}
