import { convertToDisplayCurrencyValue, convertToStoredCurrency } from '@/core/money';

/** How a field writes its number, and reads it back. */
export type Notation<Value> = { format: (value: Value) => string; parse: (text: string) => Value };

/** The number at the start of the text. Keyboards and pasted texts use a point or a comma for decimals. */
function leadingNumber(text: string): number | null {
  const [digits] = /^[+-]?(\d+[.,]?\d*|[.,]\d+)/.exec(text.trim()) ?? [];
  return digits === undefined ? null : Number(digits.replace(',', '.'));
}

/** No supported currency has three decimals, so "1,500" and "1.500" are both fifteen hundred. */
const withoutThousandsSeparators = (text: string) =>
  text.trim().replace(/^[1-9]\d{0,2}([.,\s])\d{3}(\1\d{3})*(?!\d)/, (grouped) => grouped.replace(/\D/g, ''));

/** Amounts are typed in display units and held in minor units. Null is a text without a number. */
export const amountNotation = (currencyCode?: string): Notation<number | null> => ({
  format: (amount) => (amount === null ? '' : String(convertToDisplayCurrencyValue(amount, currencyCode))),
  parse(text) {
    const typed = leadingNumber(withoutThousandsSeparators(text));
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
