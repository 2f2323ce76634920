import {
  GetClicksTrendByLinkDocument,
  GetPaymentsTrendByLinkDocument,
  GetTrendByLinkDocument,
} from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import type { LinkMember } from '../Link';
import { isPaymentLink } from '../rules/linkRules';
import { trendOf, type AnalyticsTrend } from './trends';
import { useRowQuery } from './useRowQuery';

export type TrendLink = Pick<LinkMember, 'id' | 'type'>;

export type PerLinkTrendData = {
  isLoading: boolean;
  trend: AnalyticsTrend;
  /** Lifetime clicks or, for a payment link, the payment total as a stored amount. */
  value: number;
  currency?: string;
};

/** Trend data with click counts from the analytics service. */
export function usePerLinkTrendDataFromAnalyticsGraph(link: TrendLink): PerLinkTrendData {
  const payments = usePayments(link);
  const account = UserStore.getState().user?.selectedAccount;
  const { data, loading } = useRowQuery(GetTrendByLinkDocument, {
    variables: { linkId: link.id, account: { accountId: account?.id ?? 0 }, timezone: account?.timezone ?? undefined },
    skip: payments !== undefined,
  });
  const stats = data?.getLinkAnalytics?.trend;
  return payments ?? toTrendData(loading, stats?.lifetime?.totalClicks, stats?.clickTrend?.trend);
}

/** Trend data with click counts from the main endpoint. */
export function usePerLinkTrendDataFromMonolith(link: TrendLink): PerLinkTrendData {
  const payments = usePayments(link);
  const { data, loading } = useRowQuery(GetClicksTrendByLinkDocument, {
    variables: { id: link.id },
    skip: payments !== undefined,
  });
  const clicks = data?.getClicksTrendByLink;
  return payments ?? toTrendData(loading, clicks?.count, clicks?.trend);
}

/** Undefined unless it is a payment link. */
function usePayments({ id, type }: TrendLink): PerLinkTrendData | undefined {
  const isPayment = isPaymentLink(type);
  const { data, loading } = useRowQuery(GetPaymentsTrendByLinkDocument, { variables: { id }, skip: !isPayment });
  if (!isPayment) return undefined;
  const payments = data?.getPaymentsTrendByLink;
  return { ...toTrendData(loading, payments?.count, payments?.trend), currency: payments?.currency ?? undefined };
}

const toTrendData = (isLoading: boolean, value?: number | null, change?: number | null): PerLinkTrendData => ({
  isLoading,
  trend: trendOf(change),
  value: value ?? 0,
});
