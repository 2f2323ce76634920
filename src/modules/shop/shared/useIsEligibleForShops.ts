import { useState } from 'react';
import { useGetSensitiveContentOnProfileAndLinksQuery, useGetViewsInRangeQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useUserStore } from '@/core/user/UserStore';
import { deviceCountry } from '@/platform/locale';
import { DISALLOWED_CONTENT_LABELS, hasDisallowedContent, hasMinimumViews, lastThirtyDays } from './eligibility';

/**
 * Whether the account may apply for a shop: it has recent views and no moderated content, and the device is in the US.
 * Undefined until that is known.
 */
export function useIsEligibleForShops({ skip = false } = {}): boolean | undefined {
  const account = useUserStore(({ user }) => user?.selectedAccount);
  const [range] = useState(lastThirtyDays);
  const views = useGetViewsInRangeQuery({ variables: { id: account?.id ?? 0, range }, skip: skip || !account });
  const moderation = useGetSensitiveContentOnProfileAndLinksQuery({
    variables: { profileName: account?.username ?? '' },
    skip: skip || !account,
  });

  useLoggedError('useGetViewsInRangeQuery', views.error);
  useLoggedError('useGetSensitiveContentOnProfileAndLinksQuery', moderation.error);

  if ((views.loading && !views.data) || (moderation.loading && !moderation.data)) return undefined;
  return (
    hasMinimumViews(views.data?.getAccountAnalytics?.overview?.totalViews, 2) &&
    moderation.data !== undefined &&
    !hasDisallowedContent(moderation.data, DISALLOWED_CONTENT_LABELS) &&
    deviceCountry === 'US'
  );
}
