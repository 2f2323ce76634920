/*
 * Names the values by which commissions are sorted and filtered, each as a constant with a type of
 * the same name.
 */
import { CommissionRecordStatus } from '@/api/generated/enumerations';

/**
 * The query hook maps these values to API orders in a full record, so a new one needs an entry
 * there.
 */
export const WalletSortMethod = {
  Newest: 'newest',
  Oldest: 'oldest',
  HighestToLowest: 'highest_commission',
  LowestToHighest: 'lowest_commission',
} as const;
export type WalletSortMethod = (typeof WalletSortMethod)[keyof typeof WalletSortMethod];

/** In the order in which the user chooses from them. */
export const TransactionStatusFilter = {
  Pending: CommissionRecordStatus.Pending,
  Paid: CommissionRecordStatus.Paid,
  Retracted: CommissionRecordStatus.Retracted,
  Approved: CommissionRecordStatus.Approved,
  Locked: CommissionRecordStatus.Locked,
} as const;
export type TransactionStatusFilter = CommissionRecordStatus;

export const CommissionTypeFilter = { Shops: 'shop', Links: 'link' } as const;
export type CommissionTypeFilter = (typeof CommissionTypeFilter)[keyof typeof CommissionTypeFilter];
