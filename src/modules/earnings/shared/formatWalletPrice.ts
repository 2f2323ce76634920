import { formatPrice, formatPriceWithCode } from '@/core/money';

/** The wallet counts in hundredths, whatever the currency. */
export const formatWalletPrice = (
  amount: number | null | undefined,
  currency: string,
  hasCode = false,
): string | undefined => (hasCode ? formatPriceWithCode : formatPrice)((amount ?? 0) / 100, currency);
