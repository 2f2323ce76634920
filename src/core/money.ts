const symbols: Readonly<Record<string, string>> = {
  AUD: '$',
  BRL: 'R$',
  CAD: '$',
  CHF: 'fr. ',
  CNY: 'CN¥',
  CZK: 'Kč',
  DKK: 'kr',
  EUR: '€',
  GBP: '£',
  HKD: '$',
  HUF: 'Ft',
  ILS: '₪',
  JPY: '¥',
  MXN: '$',
  MYR: 'RM',
  NOK: 'kr',
  NZD: '$',
  PHP: '₱',
  PLN: 'zł',
  RUB: '₽',
  SEK: 'kr',
  SGD: '$',
  THB: '฿',
  TWD: 'NT$',
  USD: '$',
};

/** Their amounts are stored as they are shown; those of all others in hundredths. */
const wholeUnitCurrencies = new Set(['JPY', 'HUF', 'TWD']);

export const getCurrencySymbol = (code?: string | null): string => symbols[code ?? ''] ?? '$';

/** Whether the symbol alone doesn't tell which currency is meant. */
export const isSharedCurrencySymbol = (code: string): boolean => getCurrencySymbol(code) === '$';

export const isDecimalCurrency = (code: string): boolean => !wholeUnitCurrencies.has(code);

/** The number that people read for a stored amount: 1050 US cents are 10.5. */
export const convertToDisplayCurrencyValue = (amount: number, code = 'USD'): number =>
  isDecimalCurrency(code) ? amount / 100 : amount;

/** The amount to store for a number that somebody typed, in whole minor units: the service takes no fraction of a cent. */
export const convertToStoredCurrency = (amount: number, code = 'USD'): number =>
  Math.round(isDecimalCurrency(code) ? amount * 100 : amount);

/** A stored amount as text: "$10.50", "$10", "¥150", or what the language of the locale makes of it. */
export function convertToDisplayCurrency(amount: number, code = 'USD', locale = deviceNumberLocale()): string {
  const value = convertToDisplayCurrencyValue(amount, code);
  const plain = `${getCurrencySymbol(code)}${Number.isInteger(value) ? value : value.toFixed(2)}`;
  return locale.startsWith('en') ? plain : (formatIn(locale, value, code) ?? plain);
}

const deviceNumberLocale = (): string => new Intl.NumberFormat().resolvedOptions().locale;

/** Nothing for a locale that the device knows only by a relative, and for a code that is no currency. */
function formatIn(locale: string, value: number, currency: string): string | undefined {
  try {
    if (new Intl.NumberFormat(locale).resolvedOptions().locale !== locale) return undefined;
    const options = { style: 'currency', currency, currencyDisplay: 'narrowSymbol' } as const;
    return new Intl.NumberFormat(locale.slice(0, 2), options).format(value);
  } catch {
    return undefined;
  }
}
