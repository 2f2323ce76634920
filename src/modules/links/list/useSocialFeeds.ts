/*
 * Runs one Apollo query when the hook mounts and hands its feeds on with a loading flag and a
 * refetch. An error of the query is logged and also given to the hook that repeats the load.
 */
import { useCallback } from 'react';
import { GetSocialFeedsForUserDocument, useGetSocialFeedsForUserQuery } from '@/api/generated/operations';
import { getLogger } from '@/core/monitoring/Logger';
import { refetchQuery } from '@/services/graphql/refetch';
import { useRepeatUntilLoaded } from '@/services/graphql/repeatedLoads';

/** The social feeds on the creator's page. The tab works without them, so failures are only logged. */
export function useSocialFeeds() {
  const { data, error, loading, refetch } = useGetSocialFeedsForUserQuery({
    onError: (failure) => getLogger().error('useSocialFeeds', failure),
  });
  useRepeatUntilLoaded(error, refetchQuery({ query: GetSocialFeedsForUserDocument, variables: {} }));
  const refetchFeeds = useCallback(async () => {
    // The catch makes a failed refetch resolve, so a caller that awaits it carries on as after a
    // success.
    await refetch().catch((failure: unknown) => getLogger().error('Refetch social feeds failed', failure));
  }, [refetch]);
  return { loadingFeeds: loading, refetchFeeds, socialFeeds: data?.currentUser?.selectedAccount?.socialFeeds };
}
