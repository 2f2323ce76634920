/*
 * Combines a query for recent views, a query for content moderation and the device's country into
 * one answer. Both queries share the same skip condition, and a failure of either is logged and
 * repeated with unchanged variables.
 */
import { useState } from 'react';
import {
  GetSensitiveContentOnProfileAndLinksDocument,
  GetViewsInRangeDocument,
  useGetSensitiveContentOnProfileAndLinksQuery,
  useGetViewsInRangeQuery,
} from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useUserStore } from '@/core/user/UserStore';
import { deviceCountry } from '@/platform/locale';
import { refetchQuery } from '@/services/graphql/refetch';
import { useRepeatUntilLoaded } from '@/services/graphql/repeatedLoads';
import { DISALLOWED_CONTENT_LABELS, hasDisallowedContent, hasMinimumViews, lastThirtyDays } from './eligibility';

/**
 * Whether the account may apply for a shop: it has recent views and no moderated content, and the device is in the US.
 * Undefined until that is known.
 */
export function useIsEligibleForShops({ skip = false } = {}): boolean | undefined {
  const account = useUserStore(({ user }) => user?.selectedAccount);
  // Kept in state so that the range stays the same across renders. A newly computed range could
  // change the variables and start the query again.
  const [range] = useState(lastThirtyDays);
  const period = { id: account?.id ?? 0, range };
  const profile = { profileName: account?.username ?? '' };
  const views = useGetViewsInRangeQuery({ variables: period, skip: skip || !account });
  const moderation = useGetSensitiveContentOnProfileAndLinksQuery({ variables: profile, skip: skip || !account });
  useRepeatUntilLoaded(views.error, refetchQuery({ query: GetViewsInRangeDocument, variables: period }));
  useRepeatUntilLoaded(
    moderation.error,
    refetchQuery({ query: GetSensitiveContentOnProfileAndLinksDocument, variables: profile }),
  );

  useLoggedError('useGetViewsInRangeQuery', views.error);
  useLoggedError('useGetSensitiveContentOnProfileAndLinksQuery', moderation.error);

  // Data counts for more than loading, so a refetch doesn't turn a known answer back into
  // undefined. A query that is skipped from the start isn't loading either: it falls through to
  // the checks below, where missing moderation data makes the answer false.
  if ((views.loading && !views.data) || (moderation.loading && !moderation.data)) return undefined;
  return (
    hasMinimumViews(views.data?.getAccountAnalytics?.overview?.totalViews, 2) &&
    moderation.data !== undefined &&
    !hasDisallowedContent(moderation.data, DISALLOWED_CONTENT_LABELS) &&
    deviceCountry === 'US'
  );
}
