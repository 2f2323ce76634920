/*
 * Joins each per-link query with its figures, so a panel gets the load state, `isEmpty` and
 * `tableData` in one object.
 */
import { useGetActivityByLinkQuery, useGetPaymentsByLinkQuery } from '@/api/generated/operations';
import { useLoadState } from '@/modules/common';
import type { LinkMember } from '@/modules/links/shared/Link';
import { classicFigures, commerceFigures, lastSevenDays } from './figures';

export function usePerLinkClassicAnalytics({ id }: Pick<LinkMember, 'id'>) {
  const query = useGetActivityByLinkQuery({ variables: { id, ...lastSevenDays(), includeOverview: true } });
  // The figures are computed even without data, so `isEmpty` is also true while loading or after a
  // failure and means nothing until the load state has settled.
  return { ...useLoadState(query), ...classicFigures(query.data?.getActivityByLink?.overview) };
}

export function usePerLinkCommerceAnalytics({ id }: Pick<LinkMember, 'id'>) {
  const query = useGetPaymentsByLinkQuery({ variables: { id, ...lastSevenDays(), includeBreakdown: true } });
  return { ...useLoadState(query), ...commerceFigures(query.data?.getPaymentsByLink) };
}
