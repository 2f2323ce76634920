/*
 * Checks the conversions between a price as a product holds it, as the field shows it and as the
 * service stores it, and then the rules for typed amounts.
 */
import { isAmountText, settlePrice, showPrice, toDetails, toServiceChanges } from './productFields';

test.each([
  // A `ShopProduct` has hundredths of the stored amount, in every currency.
  ['19.99', 'USD', '19.99', 1999],
  ['5', 'EUR', '5.00', 500],
  ['48', 'JPY', '4800', 4800],
  ['15000', 'KRW', '1500000', 1500000],
])('the price %s in %s shows as %s, and is saved as %s', (price, currency, shown, stored) => {
  expect(showPrice(price, currency)).toBe(shown);
  const fields = { price: shown, currency };
  expect(toServiceChanges({ price: shown }, fields)).toEqual({ price: stored });
  expect(toDetails({ price: shown }, fields)).toEqual({ price });
  // A change of currency alone sends the price too, because the stored amount depends on the
  // currency.
  expect(toServiceChanges({ currency }, fields)).toEqual({ price: stored, currency });
});

// "1,00,0", an empty text and a lone point give no number, so the last price, 9.90, returns. Yen
// have no decimals, so 12.5 is rounded to 13.
test.each([
  ['12,5', 'USD', '12.50'],
  ['12.5', 'USD', '12.50'],
  ['1.500,00', 'BRL', '1500.00'],
  ["1'500", 'CHF', '1500.00'],
  ['1,00,000', 'INR', '100000.00'],
  ['1,00,0', 'INR', '9.90'],
  ['12.5', 'JPY', '13'],
  ['', 'USD', '9.90'],
  ['.', 'USD', '9.90'],
])('"%s" in %s becomes "%s" when the field is left', (typed, currency, settled) => {
  expect(isAmountText(typed)).toBe(true);
  expect(settlePrice(typed, '9.90', currency)).toBe(settled);
});

test.each(['12a', '1..2', '-5', '$3'])('"%s" is refused while typing', (text) => {
  expect(isAmountText(text)).toBe(false);
});
