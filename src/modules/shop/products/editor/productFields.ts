import { convertToDisplayCurrencyValue, convertToStoredCurrency, isDecimalCurrency, parseAmount } from '@/core/money';
import { toLatinDigits } from '@/core/numbers';
import type { ShopProductFields } from '../../shared/ShopProduct';
import { convertPriceFromCentsToDollars, convertPriceFromDollarsToCents, nonDecimalCurrencies } from '../productMoney';

/** What the editor can change. */
type FormValues = {
  title: string;
  image: string;
  /** In the units that the currency is written in: 1200 yen are "1200", although a `ShopProduct` has "12". */
  price: string;
  currency: string;
};

export const toFormValues = ({ title, image, price, currency }: ShopProductFields): FormValues => ({
  title,
  image,
  price: showPrice(price, currency),
  currency,
});

/** A price of a `ShopProduct` as a field shows it. */
export function showPrice(price: string, currency: string): string {
  const stored = convertPriceFromDollarsToCents(Number(price));
  return formatAmount(convertToDisplayCurrencyValue(stored, currency, nonDecimalCurrencies), currency);
}

const formatAmount = (amount: number, currency: string): string =>
  amount.toFixed(isDecimalCurrency(currency, nonDecimalCurrencies) ? 2 : 0);

/** Whether a price field accepts a text, which may still be incomplete. */
export const isAmountText = (text: string): boolean => /^\d*([.,'\s]\d+)*[.,'\s]?$/.test(toLatinDigits(text));

/** What was typed as the field shows it once it is left. Without a number the last price returns. */
export function settlePrice(typed: string, lastPrice: string, currency: string): string {
  const amount = parseAmount(typed);
  return amount === null ? lastPrice : formatAmount(amount, currency);
}

/** The changes in the form that the service takes. It stores a price by its currency, so a new currency sends both. */
export function toServiceChanges(
  { price: newPrice, ...others }: Partial<FormValues>,
  { price, currency }: Pick<FormValues, 'price' | 'currency'>,
) {
  const sendsPrice = newPrice !== undefined || others.currency !== undefined;
  return {
    ...others,
    ...(sendsPrice && { price: convertToStoredCurrency(Number(price), currency, nonDecimalCurrencies) }),
  };
}

/** The same changes in the form that screens hold a product in. */
export function toDetails(...changes: Parameters<typeof toServiceChanges>): Partial<ShopProductFields> {
  const { price, ...others } = toServiceChanges(...changes);
  return { ...others, ...(price !== undefined && { price: String(convertPriceFromCentsToDollars(price)) }) };
}
