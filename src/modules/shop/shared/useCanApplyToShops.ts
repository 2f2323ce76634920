import { CommerceOnboardingCohort } from '@/api/generated/enumerations';
import { useFlag, useUserFlag } from '@/core/flags/useFlag';
import { useIsEligibleForShops } from './useIsEligibleForShops';
import { useShopSettings } from './useShopSettings';

const invitedCohort = CommerceOnboardingCohort.Type_6;

/** Whether the account has no full shop yet, and is invited to apply for one. Undefined until that is known. */
export function useCanApplyToShops(): boolean | undefined {
  const isInvited = useIsInvited();
  const hasStore = useFlag('mobile_store_enabled');
  const isEligible = useIsEligibleForShops({ skip: !isInvited || hasStore });
  return isInvited && !hasStore && isEligible;
}

function useIsInvited(): boolean {
  const isOpen = useUserFlag('cohort_4b_enabled');
  const { onboardingCohort: cohort } = useShopSettings();
  return isOpen && (cohort === null || cohort === invitedCohort);
}
