import { useFlag } from '@/core/flags/useFlag';
import { useGetIsCohort4BEnabled } from './useGetIsCohort4BEnabled';
import { useIsEligibleForShops } from './useIsEligibleForShops';

/** Whether the account has no full shop yet, and is invited to apply for one. Undefined until that is known. */
export function useCanApplyToShops(): boolean | undefined {
  const isInvited = useGetIsCohort4BEnabled();
  const hasStore = useFlag('mobile_store_enabled');
  const isEligible = useIsEligibleForShops({ skip: !isInvited || hasStore });
  return isInvited && !hasStore && isEligible;
}
