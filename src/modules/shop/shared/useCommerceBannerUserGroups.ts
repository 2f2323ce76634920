import { useGetCommerceBannerUserGroupsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';

/** The groups that decide which offers the account sees. Empty while unknown. */
export function useCommerceBannerUserGroups({ skip = false } = {}) {
  const { accountUuid } = useSelectedAccount();
  const { data, error, loading } = useGetCommerceBannerUserGroupsQuery({
    variables: { accountUuid },
    skip: skip || !accountUuid,
  });
  useLoggedError('useGetCommerceBannerUserGroupsQuery', error);
  return { groups: data?.getCommerceBannerUserGroups?.bannerUserGroups ?? [], isLoading: loading };
}
