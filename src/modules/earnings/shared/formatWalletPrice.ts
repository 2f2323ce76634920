import { formatPrice } from '@/core/money';

/** The wallet counts in hundredths, whatever the currency. */
export const formatWalletPrice = (amount: number | null | undefined, currency: string): string | undefined =>
  formatPrice((amount ?? 0) / 100, currency);
