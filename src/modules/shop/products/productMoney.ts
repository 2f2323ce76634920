import { CommissionType } from '@/api/generated/enumerations';
import {
  convertToDisplayCurrencyValue,
  currencyFormatter,
  currencySymbols,
  deviceNumberLocale,
  isDecimalCurrency,
} from '@/core/money';
import { constructPercentage } from '@/core/numbers';
import { formatValue } from '@/modules/analytics/shared/formatValue';
import type { ShopProductFields } from '../shared/ShopProduct';

/** The shop stores these in whole units. Not the currencies that ISO 4217 gives no minor unit. */
export const nonDecimalCurrencies: ReadonlySet<string> = new Set(['JPY', 'HUF', 'TWD', 'IDR', 'KRW']);

/** A product's price in the form that the screens hold it in: the stored amount divided by 100, whatever the currency. */
export const convertPriceFromCentsToDollars = (amount: number | null | undefined): number => (amount ?? 0) / 100;

export const convertPriceFromDollarsToCents = (value: number): number => Math.round(value * 100);

function formatterOf(currency: string): Intl.NumberFormat {
  const digits = isDecimalCurrency(currency, nonDecimalCurrencies) ? 2 : 0;
  return currencyFormatter(deviceNumberLocale, {
    currency,
    currencyDisplay: 'narrowSymbol',
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
}

/** Formats a stored amount as the device's region writes it: "$12.50" or "¥1,200". An unknown currency counts as dollars. */
export const formatStoredPrice = (amount: number, code: string): string =>
  formatterOf(Object.hasOwn(currencySymbols, code) ? code : 'USD').format(
    convertToDisplayCurrencyValue(amount, code, nonDecimalCurrencies),
  );

type Commission = {
  commissionAmount?: number | null;
  commissionCurrency?: string | null;
  commissionType?: CommissionType | null;
};

/** "12.5%", or an amount of money for a fixed commission. Undefined without a commission. */
export function commissionDisplay({
  commissionAmount,
  commissionCurrency,
  commissionType,
}: Commission): string | undefined {
  if (!commissionAmount || !commissionType) return undefined;
  if (commissionType !== CommissionType.Percent) {
    return commissionCurrency ? formatStoredPrice(commissionAmount, commissionCurrency) : undefined;
  }
  return constructPercentage(commissionAmount);
}

/** What a product has earned, without the currency. */
export function earningsDisplay({ commissionEarned, currency }: ShopProductFields): string {
  const amount = convertToDisplayCurrencyValue(commissionEarned ?? 0, currency, nonDecimalCurrencies);
  return formatValue(convertPriceFromDollarsToCents(amount), 'currency', true);
}
