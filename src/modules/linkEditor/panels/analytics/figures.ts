/*
 * Turns the analytics responses into display values, apart from any component. Both figure
 * functions accept a missing response and still return a complete table, which lets panels read it
 * before data arrives. `spansOf` applies one formatter to the lifetime and the range value of a
 * metric, so the two columns always share a format.
 */
import dayjs from 'dayjs';
import { getCurrencySymbol } from '@/core/money';
import { formatByPattern } from '@/modules/analytics/shared/formatByPattern';
import { formatISO } from '@/modules/analytics/shared/formatISO';
import { formatValue } from '@/modules/analytics/shared/formatValue';

/** One metric over the link's lifetime and over the last seven days. */
type Spans<Value> = { lifetime: Value; range: Value };

type Metric = number | null | undefined;
type Overview = Record<`${'clicks' | 'ctr' | 'ttc'}${'Lifetime' | 'Range'}`, Metric>;
type Totals = Record<'transactions' | 'revenueGross', Metric>;
type Payments = { currency: string | null; lifetime: Totals | null; totals?: Totals | null };

/** Seven days including today, in the device's time zone. */
export const lastSevenDays = () => ({
  startDate: formatISO(dayjs().subtract(6, 'day')),
  endDate: formatISO(Date.now()),
});

/**
 * Only lifetime clicks decide `isEmpty`, so a link with old clicks and none this week keeps its
 * table. A missing overview counts as 0 clicks and so as empty, which is why callers must check
 * loading and failure first.
 */
export function classicFigures(overview: Overview | null | undefined) {
  const clicks = spansOf(overview?.clicksLifetime, overview?.clicksRange, formatCount);
  // The rate is a fraction: 0.1234 becomes '12.34%'.
  const ctr = spansOf(overview?.ctrLifetime, overview?.ctrRange, (rate) => formatByPattern(rate, '0.[00]%'));
  const ttc = spansOf(overview?.ttcLifetime, overview?.ttcRange, formatSeconds);
  return { isEmpty: clicks.lifetime === 0, tableData: { clicks, ctr, ttc } };
}

/**
 * Emptiness follows the lifetime transactions, not the revenue. `totals` holds the range, and if
 * it is missing the range column shows zeros.
 */
export function commerceFigures(payments: Payments | null | undefined) {
  const { lifetime, totals } = payments ?? {};
  // Puts the currency's symbol before the amount, with a missing amount read as 0: 199 in EUR
  // gives '€1.99', and null in USD gives '$0'.
  const formatRevenue = (amount: Metric) =>
    `${getCurrencySymbol(payments?.currency)}${formatValue(amount ?? 0, 'currency', true)}`;
  const transactions = spansOf(lifetime?.transactions, totals?.transactions, formatCount);
  const grossRevenue = spansOf(lifetime?.revenueGross, totals?.revenueGross, formatRevenue);
  return { isEmpty: transactions.lifetime === 0, tableData: { transactions, grossRevenue } };
}

const spansOf = <Value>(lifetime: Metric, range: Metric, format: (metric: Metric) => Value): Spans<Value> => ({
  lifetime: format(lifetime),
  range: format(range),
});

const formatCount = (count: Metric) => count ?? 0;

/** The service sends 0 for a span without clicks. */
const formatSeconds = (seconds: Metric) =>
  seconds === 0 ? 'N/A' : formatByPattern(seconds, '0.[00]a', { suffix: ' sec' });
