import { useCallback } from 'react';
import { useGetSocialFeedsForUserQuery } from '@/api/generated/operations';
import { getLogger } from '@/core/monitoring/Logger';

/** The social feeds on the creator's page. The tab works without them, so failures are only logged. */
export function useSocialFeeds() {
  const { data, loading, refetch } = useGetSocialFeedsForUserQuery({
    onError: (error) => getLogger().error('useSocialFeeds', error),
  });
  const refetchFeeds = useCallback(async () => {
    await refetch().catch((error: unknown) => getLogger().error('Refetch social feeds failed', error));
  }, [refetch]);
  return { loadingFeeds: loading, refetchFeeds, socialFeeds: data?.currentUser?.selectedAccount?.socialFeeds };
}
