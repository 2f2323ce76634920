import { useEffect } from 'react';
import { useGetCommerceBannerInfoUserEarningBoostQuery } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';
import { useLoadState } from '@/modules/common';

/** What the creator's links could have earned last month, in US dollars. */
export function useCommerceBannerInfoUserEarnings() {
  const logger = useLogger();
  const accountUuid = useUserStore(({ user }) => user?.selectedAccount?.uuid) ?? '';
  const { data, error, refetch } = useGetCommerceBannerInfoUserEarningBoostQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  useEffect(() => {
    if (error) logger.error('useGetCommerceBannerInfoUserEarningBoostQuery', error);
  }, [error, logger]);
  const earnings = data?.getCommerceBannerInfoUserEarningBoost;
  return { earnings, load: useLoadState({ data: earnings, error, refetch }) };
}
