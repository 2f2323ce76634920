/*
 * Lets the user choose between having the shop set up for them and doing it themselves. The first
 * button runs `finish`, which tracks the choice, tries the opt-in and, if that succeeds, leaves
 * for the Shop tab. The second tracks the choice and opens the guided builder. While the first is
 * under way it shows as loading and the second is disabled, so the two can't compete.
 */
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ShopClip } from './clips/ShopClip';
import { OnboardingButtonOrchid, OnboardingButtonSecondary } from './OnboardingButtons';
import { OnboardingPage } from './OnboardingPage';
import { useFinishOnboarding } from './useFinishOnboarding';
import { useOptIntoCommerceConcierge } from './useOptIntoCommerceConcierge';

const trackChoice = (choice: string) => EventTracking.trackEvent('ShopAutoBuildingChoiceMade', { choice });

/** Offers to have the shop filled by the service. */
export default function ShopOnboardingShopOptInView({
  navigation,
}: ScreenProps<typeof RootRoutes.ShopOnboardingShopOptIn>) {
  const { t } = useTranslation();
  const optIn = useOptIntoCommerceConcierge();
  const { isFinishing, finish } = useFinishOnboarding(async () => {
    trackChoice('Set up my shop');
    // A failed opt-in gives undefined, which keeps the user on this screen, free to try again or
    // to skip.
    return (await optIn()) ? { displayOptInToast: true } : undefined;
  });

  return (
    <OnboardingPage
      title={t('Shop:onboarding.shopOptIn.title')}
      description={t('Shop:onboarding.shopOptIn.description')}
      picture={<ShopClip name="skipSetupProcess" />}
      footer={
        <>
          <OnboardingButtonOrchid
            title={t('Shop:onboarding.shopOptIn.optIn')}
            isLoading={isFinishing}
            onPress={finish}
          />
          <OnboardingButtonSecondary
            title={t('Shop:onboarding.shopOptIn.skip')}
            disabled={isFinishing}
            onPress={() => {
              trackChoice("I'll set up myself");
              navigation.navigate(RootRoutes.ShopGuidedBuilder);
            }}
          />
        </>
      }
    />
  );
}
