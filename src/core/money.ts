import { leadingNumber, toLatinDigits } from './numbers';

/** The currencies that a price can be in, in the order in which the user chooses from them. */
export const currencySymbols: Readonly<Record<string, string>> = {
  USD: '$',
  GBP: '£',
  EUR: '€',
  CAD: '$',
  AUD: '$',
  BRL: 'R$',
  CHF: 'fr. ',
  CNY: 'CN¥',
  CZK: 'Kč',
  DKK: 'kr',
  HKD: '$',
  HUF: 'Ft',
  ILS: '₪',
  JPY: '¥',
  MYR: 'RM',
  MXN: '$',
  NZD: '$',
  NOK: 'kr',
  PHP: '₱',
  PLN: 'zł',
  RUB: '₽',
  SGD: '$',
  SEK: 'kr',
  TWD: 'NT$',
  THB: '฿',
  IDR: 'Rp',
  INR: '₹',
  ARS: '$',
  NGN: '₦',
  COP: '$',
  TRY: '₺',
  KRW: '₩',
};

/** Stored in whole units; all other currencies are stored in hundredths. The shop has a list of its own. */
const wholeUnitCurrencies: ReadonlySet<string> = new Set(['JPY', 'HUF', 'TWD']);

export const getCurrencySymbol = (code?: string | null): string => currencySymbols[code ?? ''] ?? '$';

/** Whether other currencies have the same symbol, so that it doesn't tell which one an amount is in. */
export const isSharedCurrencySymbol = (code?: string | null): boolean => getCurrencySymbol(code) === '$';

export const isDecimalCurrency = (code: string, wholeUnits = wholeUnitCurrencies): boolean => !wholeUnits.has(code);

/** Converts minor units to major units: 1050 US cents are 10.5. */
export const convertToDisplayCurrencyValue = (amount: number, code = 'USD', wholeUnits = wholeUnitCurrencies): number =>
  isDecimalCurrency(code, wholeUnits) ? amount / 100 : amount;

/** "1,500,000" with any region's separator, or India's "15,00,000". */
const groupedDigits = /^(?:[1-9]\d{0,2}([.,'\s])\d{3}(?:\1\d{3})*(?!\1?\d)|[1-9]\d?(?:,\d\d)+,\d{3}(?!,?\d))/;

/** The symbols, abbreviations and codes of currencies, the longest first: "kr." before "kr". */
const currencyMarks = [...Object.entries(currencySymbols).flat(), 'kr.', 'fr']
  .map((mark) => mark.trim().toLowerCase())
  .sort((one, other) => other.length - one.length);

/** The country goes before a dollar sign: "US$". */
function withoutCurrency(text: string): string {
  const amount = text
    .trim()
    .toLowerCase()
    .replace(/^[a-z]{1,3}(?=\$)/, '');
  const before = currencyMarks.find((mark) => amount.startsWith(mark)) ?? '';
  const after = currencyMarks.find((mark) => amount.endsWith(mark)) ?? '';
  return amount.slice(before.length, amount.length - after.length);
}

/** Ungrouped, and followed by nothing that could belong to the number. A sentence may have ended with it. */
const clearAmount = /^[+-]?\d*(?:[.,](?!\d{3}(?!\d))\d*)?[.,]?(?:[^\w.,]\D*)?$/;

/**
 * An amount as a user typed or pasted it, also with its currency. Null if the text has no number, or if it isn't clear
 * which: "1,50,0". No supported currency has three decimals, so "1,500" and "1.500" are both fifteen hundred.
 */
export function parseAmount(text: string, locale?: string): number | null {
  const ungrouped = toLatinDigits(withoutCurrency(text), locale).replace(groupedDigits, (digits) =>
    digits.replace(/\D/g, ''),
  );
  return clearAmount.test(ungrouped) ? leadingNumber(ungrouped) : null;
}

/** Converts major units to minor units, rounded because the service rejects fractions of a cent. */
export const convertToStoredCurrency = (amount: number, code = 'USD', wholeUnits = wholeUnitCurrencies): number =>
  Math.round(isDecimalCurrency(code, wholeUnits) ? amount * 100 : amount);

export const { locale: deviceNumberLocale } = new Intl.NumberFormat().resolvedOptions();

/** Formats a stored amount: "$10.50", "$10" or "¥150" in English, otherwise in the format of the locale's language. */
export function convertToDisplayCurrency(amount: number, code = 'USD', locale = deviceNumberLocale): string {
  const value = convertToDisplayCurrencyValue(amount, code);
  const plain = `${getCurrencySymbol(code)}${Number.isInteger(value) ? value : value.toFixed(2)}`;
  return locale.startsWith('en') ? plain : (formatIn(locale, value, code) ?? plain);
}

const formatters = new Map<string, Intl.NumberFormat>();

/** Kept, because making one takes longer than formatting a list's prices with it. Throws for an invalid currency code. */
export function currencyFormatter(locale: string, options: Intl.NumberFormatOptions): Intl.NumberFormat {
  const key = JSON.stringify([locale, options]);
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(locale, { style: 'currency', ...options });
  formatters.set(key, formatter);
  return formatter;
}

/**
 * Formats an amount in major units as the device's region writes it: "$1,234.50", or "$12" without decimals.
 * Undefined if the currency code is invalid.
 */
export function formatPrice(amount: number, currency: string, locale = deviceNumberLocale): string | undefined {
  const digits = Number.isInteger(Math.round(amount * 100) / 100) ? 0 : 2;
  try {
    return currencyFormatter(locale, {
      currency,
      minimumFractionDigits: digits,
      maximumFractionDigits: digits,
    }).format(amount);
  } catch {
    return undefined;
  }
}

/** "$12.50 CAD", for where the symbol alone doesn't say which currency is meant. */
export function formatPriceWithCode(amount: number, currency: string, locale?: string): string | undefined {
  const price = formatPrice(amount, currency, locale);
  return price && `${price} ${currency}`;
}

/** Undefined if the device doesn't support this exact locale, or the currency code is invalid. */
function formatIn(locale: string, value: number, currency: string): string | undefined {
  try {
    if (new Intl.NumberFormat(locale).resolvedOptions().locale !== locale) return undefined;
    return currencyFormatter(locale.slice(0, 2), { currency, currencyDisplay: 'narrowSymbol' }).format(value);
  } catch {
    return undefined;
  }
}
