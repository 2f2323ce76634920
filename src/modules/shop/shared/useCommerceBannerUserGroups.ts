import { useGetCommerceBannerUserGroupsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccountUuid } from '@/core/user/selectedAccount';

/** The groups that decide which offers the account sees. Empty while unknown. */
export function useCommerceBannerUserGroups({ skip = false } = {}) {
  const accountUuid = useSelectedAccountUuid();
  const { data, error, loading } = useGetCommerceBannerUserGroupsQuery({
    variables: { accountUuid },
    skip: skip || !accountUuid,
  });
  useLoggedError('useGetCommerceBannerUserGroupsQuery', error);
  return { groups: data?.getCommerceBannerUserGroups?.bannerUserGroups ?? [], isLoading: loading };
}
