import type { Commission } from './commissions.ts';

export type Payout = { amount: number; currency: string; createdAt: string; processor: string };

const firstOfMonth = (now: Date, months: number) =>
  new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months, 1, 9));

/** The bank account of the first payout was in euros. */
const inEuros = (payout: Payout): Payout => ({ ...payout, amount: Math.round(payout.amount * 0.9), currency: 'EUR' });

/** Groups paid commissions into payouts on the first of a month, newest first. */
export function payoutsOf(commissions: readonly Commission[], now: Date) {
  const byMonth = new Map<string, number>();
  for (const { status, displayDate, displayValue } of commissions) {
    if (status !== 'PAID') continue;
    // A commission is paid after 60 days, so it goes out at the start of the third month after the sale.
    const date = firstOfMonth(new Date(displayDate), 3);
    const createdAt = (date > now ? firstOfMonth(now, 0) : date).toISOString();
    byMonth.set(createdAt, (byMonth.get(createdAt) ?? 0) + displayValue);
  }
  const payouts: Payout[] = [...byMonth.entries()]
    .toSorted(([one], [other]) => other.localeCompare(one))
    .map(([createdAt, amount]) => ({ amount, currency: 'USD', createdAt, processor: 'Stripe' }));
  const payoutTotals = [...payouts.slice(0, -1), ...payouts.slice(-1).map(inEuros)];
  return {
    payoutTotals,
    lastPayoutDate: payoutTotals[0]?.createdAt ?? null,
    nextPayoutDate: firstOfMonth(now, 1).toISOString(),
  };
}
