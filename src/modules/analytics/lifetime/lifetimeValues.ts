import type { GetAccountLifetimeQuery } from '@/api/generated/types';
import { convertToDisplayCurrency } from '@/core/money';
import type { NumberPattern } from '@/core/numbers';
import { formatByPattern } from '../shared/formatByPattern';

export type Lifetime = NonNullable<NonNullable<GetAccountLifetimeQuery['getAccountAnalytics']>['lifetime']>;

/** The totals as texts; undefined for one that isn't available. */
export const lifetimeValues = (lifetime: Lifetime | null | undefined) => ({
  views: format(lifetime?.views?.total),
  clicks: format(lifetime?.clicks?.total),
  // 0 stands for "not measured yet" in these two.
  ctr: format(lifetime?.clickThroughRate || null, '0.[00]%'),
  avgTimeToClick: format(lifetime?.timeToClick || null, undefined, ' sec'),
  revenue: revenueOf(lifetime?.payments ?? []),
  subscribers: format(lifetime?.subscribers?.total),
});

/** Unlike `formatByPattern`, doesn't take null for 0. */
const format = (metric: number | null | undefined, pattern?: NumberPattern, suffix?: string) =>
  typeof metric === 'number' && metric >= 0 ? formatByPattern(metric, pattern, { suffix }) : undefined;

/** Amounts in several currencies have no common total. */
function revenueOf([payment, ...others]: NonNullable<Lifetime['payments']>): string | undefined {
  if (!payment) return '-';
  if (others.length > 0) return undefined;
  return convertToDisplayCurrency(payment.revenueNet ?? 0, payment.currency ?? 'USD');
}
