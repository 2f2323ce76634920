/*
 * Maps each language code to whether the user may have it: English always, Portuguese and French
 * by their own experiment's test variant.
 */
import { useUserExperiment } from '@/core/flags/useConfig';
import { MobileAppBrazilVariants, MobileAppFranceVariants } from '@/core/flags/variants';

/** Which languages are enabled for this user. */
export function useTranslations() {
  return {
    en: true,
    pt: useUserExperiment('mobile_app_brazil').variant === MobileAppBrazilVariants.TEST,
    fr: useUserExperiment('mobile_app_france').variant === MobileAppFranceVariants.TEST,
  };
}
