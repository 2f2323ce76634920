/** @jest-environment ./tools/jest/zonedEnvironment.js */
import type { CommissionFragment } from '@/api/generated/types';
import { activityRows } from './activityRows';
import { formatWalletDate } from './walletDates';

/**
 * A global that the Jest environment named at the top provides; it exists at run time, so it is
 * only declared here.
 */
declare const setTimezone: (zone: string) => void;

// A date without a time is a calendar day and must not shift, although JavaScript parses it as
// midnight UTC, still March 4 in Los Angeles. One with a time moves to the local day: 03:00 UTC is
// 19:00 the day before in Los Angeles, and 20:00 UTC is 09:00 the day after in Auckland. Text that
// is no date comes back as it is.
test.each([
  ['America/Los_Angeles', '2026-03-05', '3/5/2026'],
  ['Pacific/Auckland', '2026-03-05', '3/5/2026'],
  ['America/Los_Angeles', '2026-03-05T03:00:00Z', '3/4/2026'],
  ['Pacific/Auckland', '2026-03-05T20:00:00.000+00:00', '3/6/2026'],
  ['UTC', 'soon', 'soon'],
  ['UTC', '', ''],
])('in %s, %s is shown as %s', (zone, date, shown) => {
  setTimezone(zone);
  expect(formatWalletDate(date)).toBe(shown);
});

it('writes dates in another format, and says what stands for a missing one', () => {
  setTimezone('America/Los_Angeles');
  const options = { month: 'long', day: 'numeric' } as const;
  expect(formatWalletDate('2026-03-05', options)).toBe('March 5');
  expect(formatWalletDate(null, options, 'Soon')).toBe('Soon');
});

/**
 * The description becomes the row's title, by which the tests below tell the sales apart. The
 * amounts agree: 15% of 3000 is 450.
 */
const sale = (displayDate: string, description: string): CommissionFragment => ({
  __typename: 'Commission',
  productId: 'mug',
  description,
  listValue: 3000,
  displayRate: 15,
  displayValue: 450,
  status: 'PAID',
  imageUrl: null,
  displayDate,
  quantity: 1,
  type: 'shop',
});

/**
 * Has no title, and may lack a currency.
 */
const payout = (createdAt: string, currency: string | null) => ({
  __typename: 'WalletPayout' as const,
  amount: 900,
  currency,
  createdAt,
  processor: 'Stripe',
});

// In New York, 03:00 UTC on the 6th is 22:00 on the 5th, so the first sale opens that day. The two
// sales without a time join it although February stands between them, while the payouts of the
// same day get a heading of their own. BRL stands in where a currency is missing.
it('groups each local day where it first occurs, and payouts apart from commissions', () => {
  setTimezone('America/New_York');
  const rows = activityRows(
    [
      sale('2026-03-06T03:00:00Z', 'late on the 5th'),
      sale('2026-02-01', 'February'),
      sale('2026-03-05', 'without time'),
      sale('2026-03-05', 'without time'),
    ],
    [payout('2026-03-05T15:00:00Z', 'EUR'), payout('2026-03-05T16:00:00Z', null)],
    'BRL',
  );
  const shown = rows.map((row) =>
    'heading' in row ? row.heading : [row.transaction.title ?? 'payout', row.transaction.currency],
  );
  expect(shown).toEqual([
    '3/5/2026',
    ['late on the 5th', 'BRL'],
    ['without time', 'BRL'],
    ['without time', 'BRL'],
    '2/1/2026',
    ['February', 'BRL'],
    '3/5/2026',
    ['payout', 'EUR'],
    ['payout', 'BRL'],
  ]);
  // Two of the sales are identical, so keys made from their content would collide.
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
});

// The cast gets ON_HOLD past the generated type, as a newer server could send it. The row itself
// must stay; only its status becomes undefined.
it('leaves out a status that this version of the app doesn’t know', () => {
  const commissions = ['PAID', 'ON_HOLD'].map((status) => ({
    ...sale('2026-03-05', status),
    status: status as 'PAID',
  }));
  const rows = activityRows(commissions, [], 'USD').flatMap((row) => ('transaction' in row ? [row.transaction] : []));
  expect(rows.map(({ status }) => status)).toEqual(['PAID', undefined]);
});
