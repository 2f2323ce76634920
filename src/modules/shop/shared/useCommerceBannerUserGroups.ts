/*
 * Reads the banner user groups of the selected account and reduces them to a list and a loading
 * flag. A failure is logged and handed to the repeat helper, whose refetch uses the same
 * variables, so a later success reaches the cache entry that this hook reads.
 */
import { GetCommerceBannerUserGroupsDocument, useGetCommerceBannerUserGroupsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { refetchQuery } from '@/services/graphql/refetch';
import { useRepeatUntilLoaded } from '@/services/graphql/repeatedLoads';

/** The groups that decide which offers the account sees. Empty while unknown. */
export function useCommerceBannerUserGroups({ skip = false } = {}) {
  const { accountUuid } = useSelectedAccount();
  const variables = { accountUuid };
  // While skipped, the query isn't loading, so callers get `isLoading` false.
  const { data, error, loading } = useGetCommerceBannerUserGroupsQuery({ variables, skip: skip || !accountUuid });
  useRepeatUntilLoaded(error, refetchQuery({ query: GetCommerceBannerUserGroupsDocument, variables }));
  useLoggedError('useGetCommerceBannerUserGroupsQuery', error);
  return { groups: data?.getCommerceBannerUserGroups?.bannerUserGroups ?? [], isLoading: loading };
}
