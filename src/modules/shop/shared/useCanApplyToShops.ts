import { CommerceOnboardingCohort } from '@/api/generated/enumerations';
import { useFlag, useUserFlag } from '@/core/flags/useFlag';
import { useIsEligibleForShops } from './useIsEligibleForShops';
import { useShopSettings } from './useShopSettings';

const invitedCohort = CommerceOnboardingCohort.Type_6;

/** Whether the account has no full shop yet, and is invited to apply for one. Undefined until that is known. */
export function useCanApplyToShops(): boolean | undefined {
  const isOpen = useUserFlag('cohort_4b_enabled');
  const hasStore = useFlag('mobile_store_enabled');
  const { load, onboardingCohort: cohort } = useShopSettings();
  const isInvited = isOpen && !hasStore && (cohort === null || cohort === invitedCohort);
  const isEligible = useIsEligibleForShops({ skip: !isInvited });
  return isInvited && (load.isLoading ? undefined : isEligible);
}
