import type { CommissionRecordStatus } from '@/api/generated/enumerations';

/** One row of the wallet: what was earned, or what was paid out. Amounts are in minor units. */
export type WalletTransaction = {
  /** "payout", or where the commission was earned: "link" or "shop". */
  type: string | null;
  date: string | null;
  earningAmount: number | null;
  currency: string;
  title?: string | null;
  status?: CommissionRecordStatus | null;
  quantity?: number | null;
  thumbnailUrl?: string | null;
  displayRate?: number | null;
  listValue?: number | null;
  paymentProcessor?: string | null;
};
