import { CommerceOnboardingCohort } from '@/api/generated/enumerations';
import { useWarehouseNativeFlag } from '@/core/flags/useFlag';
import { useShopSettings } from './useShopSettings';

/** Whether the account is in the cohort that is invited to apply for a shop. */
export function useGetIsCohort4BEnabled(): boolean {
  const isOpen = useWarehouseNativeFlag('cohort_4b_enabled');
  const { onboardingCohort: cohort } = useShopSettings();
  return isOpen && (cohort === null || cohort === CommerceOnboardingCohort.Type_6);
}
