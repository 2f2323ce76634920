import dayjs from 'dayjs';
import { useState } from 'react';
import { useGetSensitiveContentOnProfileAndLinksQuery, useGetViewsInRangeQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useUserStore } from '@/core/user/UserStore';
import { deviceCountry } from '@/platform/locale';
import { DISALLOWED_CONTENT_LABELS, hasDisallowedContent, hasMinimumViews } from './eligibility';

/**
 * Whether the account may apply for a shop: it has recent views and no moderated content, and the device is in the US.
 */
export function useIsEligibleForShops({ skip = false } = {}): boolean {
  const account = useUserStore(({ user }) => user?.selectedAccount);
  const [range] = useState(lastThirtyDays);
  const views = useGetViewsInRangeQuery({ variables: { id: account?.id ?? 0, range }, skip: skip || !account });
  const moderation = useGetSensitiveContentOnProfileAndLinksQuery({
    variables: { profileName: account?.username ?? '' },
    skip: skip || !account,
  });

  useLoggedError('useGetViewsInRangeQuery', views.error);
  useLoggedError('useGetSensitiveContentOnProfileAndLinksQuery', moderation.error);

  return (
    hasMinimumViews(views.data?.getAccountAnalytics?.overview?.totalViews, 2) &&
    moderation.data !== undefined &&
    !hasDisallowedContent(moderation.data, DISALLOWED_CONTENT_LABELS) &&
    deviceCountry === 'US'
  );
}

function lastThirtyDays() {
  const end = dayjs();
  return { start: end.subtract(30, 'day').toISOString(), end: end.toISOString() };
}
