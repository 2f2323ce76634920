import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFlag } from '@/core/flags/useFlag';
import { EventTracking } from '@/eventTracking/EventTracking';
import { i18nInstance } from '@/i18n/language';
import { Toast, type TabProps } from '@/modules/common';
import type { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { watchAccount } from '@/services/graphql/watchAccount';
import { useShopSettings } from '../shared/useShopSettings';
import { useShopSettingsChanges } from '../shared/useShopSettingsChanges';

type Tab = TabProps<typeof HomeTabRoutes.Shop>;

/** Opens the onboarding over a shop that needs it, and does what is left to the Shop tab once it is over. */
export function useShopOnboarding({ route, navigation }: Tab, isUnopened: boolean): void {
  const { setOnboardingCompleted, displayOptInToast, displayProductsAddedToast } = route.params ?? {};
  const { termsNeedAccept, load } = useShopSettings();
  const { acceptCommerceMonetizationTerms } = useShopSettingsChanges();
  const isOffered = useFlag('mobile_store_enabled');
  const isFocused = useIsFocused();
  const [hasFinished, setHasFinished] = useState(false);
  // A creator who closes the onboarding stays in the empty shop, also when accepting the terms fails.
  const hasSeenOnboarding = useRef(false);

  useEffect(() => {
    if (!setOnboardingCompleted && !displayOptInToast && !displayProductsAddedToast) return;
    // Left on the route, they would count for the next account that is selected too.
    navigation.setParams({
      setOnboardingCompleted: undefined,
      displayOptInToast: undefined,
      displayProductsAddedToast: undefined,
    });
    if (setOnboardingCompleted) {
      hasSeenOnboarding.current = true;
      setHasFinished(true);
    }
    if (displayOptInToast) showSuccess('productsOnTheWayTitle');
    if (displayProductsAddedToast) showSuccess('addedFirstProductTitle');
  }, [navigation, setOnboardingCompleted, displayOptInToast, displayProductsAddedToast]);

  const acceptTerms = useEffectEvent(async () => {
    if (!termsNeedAccept) return;
    const hasAccountChanged = watchAccount();
    const isSaved = await acceptCommerceMonetizationTerms();
    if (isSaved && !hasAccountChanged()) {
      EventTracking.trackEvent('ShopTermsAccepted', { versionAccepted: 'Heads Up' });
    }
  });
  // If that fails, it is tried again whenever the creator comes back to the tab.
  const canAcceptTerms = hasFinished && isFocused && !load.isLoading && !load.hasFailed;
  useEffect(() => {
    if (canAcceptTerms) void acceptTerms();
  }, [canAcceptTerms]);

  const isDue = isUnopened && isOffered && isFocused;
  useEffect(() => {
    if (!isDue || hasSeenOnboarding.current) return;
    hasSeenOnboarding.current = true;
    navigateTo(RootRoutes.ShopOnboarding);
  }, [isDue]);
}

const showSuccess = (title: 'productsOnTheWayTitle' | 'addedFirstProductTitle') =>
  Toast.show({
    type: 'success',
    title: i18nInstance.t(`Shop:onboardingCompleteToast.${title}`),
    message: i18nInstance.t('Shop:onboardingCompleteToast.toastSubtitle'),
  });
