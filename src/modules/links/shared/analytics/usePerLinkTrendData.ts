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

export type MeasuredLink = Pick<LinkMember, 'id' | 'type'>;

export type PerLinkTrendData = {
  isLoading: boolean;
  trend: AnalyticsTrend;
  /** Lifetime clicks; for a link that takes money its payments, as the service stores amounts. */
  value: number;
  currency?: string;
};

/** A link's figures with the clicks of the analytics service. */
export function usePerLinkTrendDataFromAnalyticsGraph(link: MeasuredLink): PerLinkTrendData {
  const payments = usePayments(link);
  const account = UserStore.getState().user?.selectedAccount;
  const { data, loading } = useRowQuery(GetTrendByLinkDocument, {
    variables: { linkId: link.id, account: { accountId: account?.id ?? 0 }, timezone: account?.timezone ?? undefined },
    skip: payments !== undefined,
  });
  const figures = data?.getLinkAnalytics?.trend;
  return payments ?? describe(loading, figures?.lifetime?.totalClicks, figures?.clickTrend?.trend);
}

/** A link's figures with the clicks that the main endpoint counts. */
export function usePerLinkTrendDataFromMonolith(link: MeasuredLink): PerLinkTrendData {
  const payments = usePayments(link);
  const { data, loading } = useRowQuery(GetClicksTrendByLinkDocument, {
    variables: { id: link.id },
    skip: payments !== undefined,
  });
  const clicks = data?.getClicksTrendByLink;
  return payments ?? describe(loading, clicks?.count, clicks?.trend);
}

/** Nothing for a link that takes no money. */
function usePayments({ id, type }: MeasuredLink): PerLinkTrendData | undefined {
  const takesMoney = isPaymentLink(type);
  const { data, loading } = useRowQuery(GetPaymentsTrendByLinkDocument, { variables: { id }, skip: !takesMoney });
  if (!takesMoney) return undefined;
  const payments = data?.getPaymentsTrendByLink;
  return { ...describe(loading, payments?.count, payments?.trend), currency: payments?.currency ?? undefined };
}

const describe = (isLoading: boolean, value?: number | null, change?: number | null): PerLinkTrendData => ({
  isLoading,
  trend: trendOf(change),
  value: value ?? 0,
});
