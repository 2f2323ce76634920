import { convertToDisplayCurrencyValue, convertToStoredCurrency, parseAmount } from '@/core/money';
import { leadingNumber } from '@/core/numbers';

/** How a field writes its number, and reads it back. */
export type Notation<Value> = { format: (value: Value) => string; parse: (text: string) => Value };

/** Amounts are typed in display units and held in minor units. Null is a text without a number. */
export const amountNotation = (currencyCode?: string): Notation<number | null> => ({
  format: (amount) => (amount === null ? '' : String(convertToDisplayCurrencyValue(amount, currencyCode))),
  parse(text) {
    const typed = parseAmount(text);
    if (typed === null) return null;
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
