import type { ErrorLike } from '@apollo/client';
import { useGetActivityByLinkQuery, useGetPaymentsByLinkQuery } from '@/api/generated/operations';
import type { LinkMember } from '@/modules/links/shared/Link';
import { classicFigures, commerceFigures, lastSevenDays } from './figures';

// `notifyOnNetworkStatusChange` makes a retry show the spinner again.

export function usePerLinkClassicAnalytics({ id }: Pick<LinkMember, 'id'>) {
  const { data, ...query } = useGetActivityByLinkQuery({
    variables: { id, ...lastSevenDays(), includeOverview: true },
    notifyOnNetworkStatusChange: true,
  });
  return { ...loadStateOf(query), ...classicFigures(data?.getActivityByLink?.overview) };
}

export function usePerLinkCommerceAnalytics({ id }: Pick<LinkMember, 'id'>) {
  const { data, ...query } = useGetPaymentsByLinkQuery({
    variables: { id, ...lastSevenDays(), includeBreakdown: true },
    notifyOnNetworkStatusChange: true,
  });
  return { ...loadStateOf(query), ...commerceFigures(data?.getPaymentsByLink) };
}

type Query = { loading: boolean; error?: ErrorLike; refetch: () => Promise<unknown> };

const loadStateOf = ({ loading, error, refetch }: Query) => ({
  isLoading: loading,
  hasFailed: error !== undefined,
  // A failed retry shows through `error`.
  onRetry: () => void refetch().catch(() => undefined),
});
