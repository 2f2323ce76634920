import { useEffect } from 'react';
import { useGetCommerceBannerUserGroupsQuery } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';

/** The groups that decide which offers the account sees. Empty while unknown. */
export function useCommerceBannerUserGroups({ skip = false } = {}) {
  const logger = useLogger();
  const accountUuid = useUserStore(({ user }) => user?.selectedAccount?.uuid) ?? '';
  const { data, error, loading } = useGetCommerceBannerUserGroupsQuery({
    variables: { accountUuid },
    skip: skip || !accountUuid,
  });
  useEffect(() => {
    if (error) logger.error('useGetCommerceBannerUserGroupsQuery', error);
  }, [error, logger]);
  return { groups: data?.getCommerceBannerUserGroups?.bannerUserGroups ?? [], isLoading: loading };
}
