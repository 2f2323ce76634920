/*
 * Checks the conversions between stored amounts, displayed text and typed text, mostly as tables
 * of input and expected output.
 */
import {
  convertToDisplayCurrency,
  convertToStoredCurrency,
  formatPrice,
  formatPriceWithCode,
  getCurrencySymbol,
  isSharedCurrencySymbol,
  parseAmount,
} from './money';
import { formatNumber } from './numbers';

// "nothing" is no valid currency code, so `Intl` throws and the plain format with the default "$"
// is used.
test.each([
  [1050, 'USD', 'en-US', '$10.50'],
  [1000, 'USD', 'en-AU', '$10'],
  [150, 'JPY', 'en-US', '¥150'],
  [1000, 'EUR', 'pt-BR', '€ 10,00'],
  [1000, 'EUR', 'pt-XX', '€10'], // an unsupported region
  [1000, 'nothing', 'pt-BR', '$10'],
])('%s of %s under %s is %s', (amount, code, locale, text) => {
  // `Intl` may separate symbol and number with a non-breaking space, which the table writes as a
  // plain one.
  expect(convertToDisplayCurrency(amount, code, locale).replace(/\s/g, ' ')).toBe(text);
});

test('a typed amount is stored in whole minor units', () => {
  expect(convertToStoredCurrency(19.99)).toBe(1999); // 1998.9999999999998 without rounding
  // Forints are stored in whole units, so nothing is multiplied by 100.
  expect(convertToStoredCurrency(300, 'HUF')).toBe(300);
  expect(getCurrencySymbol('XXX')).toBe('$');
});

test.each(['en-US', 'de-CH', 'fr-FR', 'hi-IN', 'pt-BR', 'ar-EG', 'fa-IR', 'ne-NP'])(
  'reads an amount as %s writes it',
  (locale) => {
    // 100,000 is where Indian grouping starts to differ: "1,00,000".
    for (const amount of [7, 1500, 100_000, 1_234_567.5]) {
      expect(parseAmount(formatNumber(amount, '0,0.00', locale), locale)).toBe(amount);
      // This pattern has no decimals, so 1,234,567.5 is written, and read back, as 1,234,568.
      expect(parseAmount(formatNumber(amount, '0,0', locale), locale)).toBe(Math.round(amount));
    }
  },
);

// The null rows are ambiguous or have leftovers. In "1,234 567" the separator changes, so only
// "1,234" is ungrouped and the remaining digits fail the check.
test.each([
  ['1’500', 1500],
  ['25.–', 25],
  ['1 500 €', 1500],
  ['R$ 1.500', 1500],
  ['USD 35', 35],
  ['25EUR', 25],
  ['100kr', 100],
  ['100 Kr.', 100],
  ['kr.25', 25],
  ['US$ 25', 25],
  ['$.50', 0.5],
  ['12.50.', 12.5],
  ['0.5', 0.5],
  ['1,50,0', null],
  ['1,234,5', null],
  ['1,234 567', null],
  ['1500.000', null],
  ['1.5.26', null],
  ['10-20', null],
  ['1.5k', null],
  ['25x', null],
  ['kr', null],
])('"%s" is read as %p', (text, amount) => expect(parseAmount(text)).toBe(amount));

test('the dollar sign stands for several currencies, and for any unknown one', () => {
  // `XXX` is unknown and falls back to "$", so it counts as shared.
  expect(['USD', 'CAD', 'XXX', 'BRL', 'EUR'].map(isSharedCurrencySymbol)).toEqual([true, true, true, false, false]);
});

// 12.001 rounds to 12.00, a whole number, so it gets no decimals. An empty code makes `Intl`
// throw, hence undefined.
test.each([
  [1234.5, 'USD', 'en-US', '$1,234.50'],
  [12.001, 'USD', 'en-US', '$12'],
  [1234.5, 'BRL', 'pt-BR', 'R$ 1.234,50'],
  [5, '', 'en-US', undefined],
])('the price %s in "%s" under %s is %s', (amount, currency, locale, text) => {
  expect(formatPrice(amount, currency, locale)?.replace(/\s/g, ' ')).toBe(text);
  expect(formatPriceWithCode(amount, currency, locale)?.replace(/\s/g, ' ')).toBe(text && `${text} ${currency}`);
});
