import { useEffect } from 'react';
import { useGetCommerceBannerInfoUserEarningBoostQuery } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';

/** What the creator's links could have earned last month, in US dollars. Undefined until it has loaded. */
export function useCommerceBannerInfoUserEarnings({ skip }: { skip: boolean }) {
  const logger = useLogger();
  const accountUuid = useUserStore(({ user }) => user?.selectedAccount?.uuid) ?? '';
  const { data, error } = useGetCommerceBannerInfoUserEarningBoostQuery({
    variables: { accountUuid },
    skip: skip || !accountUuid,
  });
  useEffect(() => {
    if (error) logger.error('useGetCommerceBannerInfoUserEarningBoostQuery', error);
  }, [error, logger]);
  return { earnings: data?.getCommerceBannerInfoUserEarningBoost ?? undefined, hasFailed: Boolean(error) };
}
