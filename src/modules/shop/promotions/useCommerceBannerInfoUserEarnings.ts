import { useCallback } from 'react';
import { useGetCommerceBannerInfoUserEarningBoostQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';

/** What the creator's links could have earned last month, in US dollars. Undefined until it has loaded. */
export function useCommerceBannerInfoUserEarnings({ skip }: { skip: boolean }) {
  const { accountUuid } = useSelectedAccount();
  const { data, error, refetch } = useGetCommerceBannerInfoUserEarningBoostQuery({
    variables: { accountUuid },
    skip: skip || !accountUuid,
  });
  useLoggedError('useGetCommerceBannerInfoUserEarningBoostQuery', error);
  // The hook reports a failure as `error`.
  const retry = useCallback(() => void refetch().catch(() => undefined), [refetch]);
  return { earnings: data?.getCommerceBannerInfoUserEarningBoost ?? undefined, hasFailed: Boolean(error), retry };
}
