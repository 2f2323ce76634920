import {
  GetCommerceBannerInfoUserEarningBoostDocument,
  useGetCommerceBannerInfoUserEarningBoostQuery,
} from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { refetchQuery } from '@/services/graphql/refetch';
import { useRepeatUntilLoaded } from '@/services/graphql/repeatedLoads';

/** What the creator's links could have earned last month, in US dollars. Undefined until it has loaded. */
export function useCommerceBannerInfoUserEarnings({ skip }: { skip: boolean }) {
  const { accountUuid } = useSelectedAccount();
  const variables = { accountUuid };
  const { data, error } = useGetCommerceBannerInfoUserEarningBoostQuery({ variables, skip: skip || !accountUuid });
  useRepeatUntilLoaded(error, refetchQuery({ query: GetCommerceBannerInfoUserEarningBoostDocument, variables }));
  useLoggedError('useGetCommerceBannerInfoUserEarningBoostQuery', error);
  return { earnings: data?.getCommerceBannerInfoUserEarningBoost ?? undefined, hasFailed: Boolean(error) };
}
