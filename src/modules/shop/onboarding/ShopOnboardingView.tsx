/*
 * Shows the welcome page and sends both of its exits, the link at the top and the main button,
 * through `leave`. In the short flow either one ends the onboarding: `finish` saves the concierge
 * state as ready and then opens the Shop tab. In the other flows the link goes back and the button
 * opens the explanatory pages.
 */
import { useEffect } from 'react';
import { CommerceOnboardingFlowStyle } from '@/api/generated/enumerations';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { CorvaMark, type ScreenProps } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ConciergeState } from '../conciergeState';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { useShopSettings } from '../shared/useShopSettings';
import { useShopSettingsChanges } from '../shared/useShopSettingsChanges';
import { OnboardingButtonOrchid } from './OnboardingButtons';
import { OnboardingPage } from './OnboardingPage';
import { useFinishOnboarding } from './useFinishOnboarding';

/** Welcomes creators without a shop. The service decides for whom this is the whole onboarding. */
export default function ShopOnboardingView({ navigation }: ScreenProps<typeof RootRoutes.ShopOnboarding>) {
  const { t } = useTranslation();
  const { onboardingFlowStyle: style, load } = useShopSettings();
  const { setCommerceConciergeShopState } = useShopSettingsChanges();
  // The empty object still counts as a result, so the Shop tab opens, only without the opt-in
  // toast. Returning undefined would keep the user here.
  const { isFinishing, finish } = useFinishOnboarding(async () => {
    await setCommerceConciergeShopState(ConciergeState.ready, { isSilent: true });
    return {};
  });

  // The empty dependency list tracks the view when the screen mounts, not again at later renders.
  useEffect(() => EventTracking.trackEvent('ShopOnboardingViewed'), []);

  function leave(buttonClicked: 'Close' | 'Get Started', next: () => void) {
    // The link stays pressable while the state is being saved. Without this check, a second press
    // would be tracked again and could call `finish` or `next` once more.
    if (isFinishing) return;
    EventTracking.trackEvent('ShopOnboardingClicked', { buttonClicked });
    if (style === CommerceOnboardingFlowStyle.Short) finish();
    else next();
  }

  return (
    <OnboardingPage
      isOnDarkBackground
      link={{ title: t('Shop:onboarding.welcome.skip'), onPress: () => leave('Close', navigation.goBack) }}
      heading={<CorvaMark width={32} color={ThemedColors.iconOnBackground} />}
      title={t('Shop:onboarding.welcome.title')}
      description={t('Shop:onboarding.welcome.description')}
      // Opened by a link, the screen may be there before the settings.
      picture={
        !load.isLoading && (
          <ShopIllustration name={style === CommerceOnboardingFlowStyle.Full ? 'fullOnboarding' : 'mediumOnboarding'} />
        )
      }
      footer={
        <OnboardingButtonOrchid
          title={t('Shop:onboarding.welcome.button')}
          isLoading={isFinishing}
          onPress={() => leave('Get Started', () => navigation.navigate(RootRoutes.ShopOnboardingInfo))}
        />
      }
    />
  );
}
