import { convertToDisplayCurrencyValue, convertToStoredCurrency, parseAmount } from '@/core/money';
import { leadingNumber } from '@/core/numbers';
import type { PaymentOption } from './paymentValues';

/** How a field writes its number, and reads it back. */
export type Notation<Value> = { format: (value: Value) => string; parse: (text: string) => Value };

/** Amounts are typed in display units and held in minor units. */
export const amountNotation = (currencyCode?: string): Notation<PaymentOption['amount']> => ({
  format: (amount) =>
    typeof amount === 'number' ? String(convertToDisplayCurrencyValue(amount, currencyCode)) : (amount ?? ''),
  parse(text) {
    const typed = parseAmount(text);
    if (typed === null) return text.trim() === '' ? null : text;
    const stored = convertToStoredCurrency(typed, currencyCode);
    const isExact = convertToDisplayCurrencyValue(stored, currencyCode) === typed;
    // Half a yen stays a fraction for the rules to refuse, instead of being rounded to an amount that nobody typed.
    return isExact ? stored : typed * convertToStoredCurrency(1, currencyCode);
  },
});

export const taxRateNotation: Notation<number> = {
  format: (rate) => (rate === 0 ? '' : String(rate)),
  parse: (text) => leadingNumber(text) ?? 0,
};
