import {
  convertToDisplayCurrency,
  convertToStoredCurrency,
  formatPrice,
  formatPriceWithCode,
  getCurrencySymbol,
  isSharedCurrencySymbol,
} from './money';

test.each([
  [1050, 'USD', 'en-US', '$10.50'],
  [1000, 'USD', 'en-AU', '$10'],
  [150, 'JPY', 'en-US', '¥150'],
  [1000, 'EUR', 'pt-BR', '€ 10,00'],
  [1000, 'EUR', 'pt-XX', '€10'], // an unsupported region
  [1000, 'nothing', 'pt-BR', '$10'],
])('%s of %s under %s is %s', (amount, code, locale, text) => {
  expect(convertToDisplayCurrency(amount, code, locale).replace(/\s/g, ' ')).toBe(text);
});

test('a typed amount is stored in whole minor units', () => {
  expect(convertToStoredCurrency(19.99)).toBe(1999); // 1998.9999999999998 without rounding
  expect(convertToStoredCurrency(300, 'HUF')).toBe(300);
  expect(getCurrencySymbol('XXX')).toBe('$');
});

test('the dollar sign stands for several currencies, and for any unknown one', () => {
  expect(['USD', 'CAD', 'XXX', 'BRL', 'EUR'].map(isSharedCurrencySymbol)).toEqual([true, true, true, false, false]);
});

test.each([
  [1234.5, 'USD', 'en-US', '$1,234.50'],
  [12.001, 'USD', 'en-US', '$12'],
  [1234.5, 'BRL', 'pt-BR', 'R$ 1.234,50'],
  [5, '', 'en-US', undefined],
])('the price %s in "%s" under %s is %s', (amount, currency, locale, text) => {
  expect(formatPrice(amount, currency, locale)?.replace(/\s/g, ' ')).toBe(text);
  expect(formatPriceWithCode(amount, currency, locale)?.replace(/\s/g, ' ')).toBe(text && `${text} ${currency}`);
});
