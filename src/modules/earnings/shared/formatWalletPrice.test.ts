/*
 * Checks that amounts are divided by 100 even for the yen, where 1200 gives ¥12, and that a
 * missing amount counts as zero.
 */
import { formatWalletPrice } from './formatWalletPrice';

test.each([
  [1234, 'USD', false, '$12.34'],
  [1200, 'USD', true, '$12 USD'],
  [1200, 'JPY', false, '¥12'],
  [undefined, 'USD', false, '$0'],
  [500, '', true, undefined],
])('%s in "%s" (with its code: %s) is %s', (amount, currency, hasCode, text) => {
  expect(formatWalletPrice(amount, currency, hasCode)).toBe(text);
});
