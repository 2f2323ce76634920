import type { GetAccountLifetimeQuery } from '@/api/generated/types';
import { convertToDisplayCurrency } from '@/core/money';
import { formatMetric } from '../chartKit/formatMetric';

export type Lifetime = NonNullable<NonNullable<GetAccountLifetimeQuery['getAccountAnalytics']>['lifetime']>;

/** The totals as texts; undefined for one that isn't available. */
export const lifetimeValues = (lifetime: Lifetime | null | undefined) => ({
  views: formatMetric(lifetime?.views?.total),
  clicks: formatMetric(lifetime?.clicks?.total),
  // 0 stands for "not measured yet" in these two.
  ctr: formatMetric(lifetime?.clickThroughRate || null, '0.[00]%'),
  avgTimeToClick: formatMetric(lifetime?.timeToClick || null, undefined, ' sec'),
  revenue: revenueOf(lifetime?.payments ?? []),
  subscribers: formatMetric(lifetime?.subscribers?.total),
});

/** Amounts in several currencies have no common total. */
function revenueOf([payment, ...others]: NonNullable<Lifetime['payments']>): string | undefined {
  if (!payment) return '-';
  if (others.length > 0) return undefined;
  return convertToDisplayCurrency(payment.revenueNet ?? 0, payment.currency ?? 'USD');
}
