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

export type TrendLink = Pick<LinkMember, 'id' | 'type' | 'title'>;

export type PerLinkTrendData = {
  isLoading: boolean;
  trend: AnalyticsTrend;
  /**
   * Lifetime clicks or, for a payment link, the payment total in hundredths, whatever the currency. Undefined while it
   * loads, and if it couldn't be loaded.
   */
  value: number | undefined;
  currency?: string;
};

/** Trend data with click counts from the analytics service. */
export function usePerLinkTrendDataFromAnalyticsGraph(link: TrendLink): PerLinkTrendData {
  const payments = usePayments(link);
  const account = UserStore.getState().user?.selectedAccount;
  const query = useRowQuery(GetTrendByLinkDocument, {
    variables: { linkId: link.id, account: { accountId: account?.id ?? 0 }, timezone: account?.timezone ?? undefined },
    skip: payments !== undefined,
  });
  const stats = query.data?.getLinkAnalytics?.trend;
  return payments ?? toTrendData(query, stats?.lifetime?.totalClicks, stats?.clickTrend?.trend);
}

/** Trend data with click counts from the main endpoint. */
export function usePerLinkTrendDataFromMainEndpoint(link: TrendLink): PerLinkTrendData {
  const payments = usePayments(link);
  const query = useRowQuery(GetClicksTrendByLinkDocument, {
    variables: { id: link.id },
    skip: payments !== undefined,
  });
  const clicks = query.data?.getClicksTrendByLink;
  return payments ?? toTrendData(query, clicks?.count, clicks?.trend);
}

/** Undefined unless it is a payment link. */
function usePayments({ id, type }: TrendLink): PerLinkTrendData | undefined {
  const isPayment = isPaymentLink(type);
  const query = useRowQuery(GetPaymentsTrendByLinkDocument, { variables: { id }, skip: !isPayment });
  if (!isPayment) return undefined;
  const payments = query.data?.getPaymentsTrendByLink;
  return { ...toTrendData(query, payments?.count, payments?.trend), currency: payments?.currency ?? undefined };
}

type Query = { data: object | null; loading: boolean };

const toTrendData = ({ data, loading }: Query, value?: number | null, change?: number | null): PerLinkTrendData => ({
  isLoading: loading,
  trend: trendOf(change),
  value: data ? (value ?? 0) : undefined,
});
