import { useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { usePressHoldOnChange } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { hints } from '../shared/hints';
import { useCommerceBannerUserGroups } from '../shared/useCommerceBannerUserGroups';
import { useHint } from '../shared/useHint';
import { useShopSettings } from '../shared/useShopSettings';
import { useShopSettingsChanges } from '../shared/useShopSettingsChanges';
import { switchLinksForm } from './switchLinksForm';
import type { SwitchLinksOffer } from './SwitchLinksModal';
import { useCommerceBannerInfoUserEarnings } from './useCommerceBannerInfoUserEarnings';

/** How long the shop waits for the offer. */
const PATIENCE_MS = 1000;

/**
 * The offer to switch the creator's links, which takes the place of the shop until it is answered. It mustn't hide the shop
 * for long, or replace it under the creator's finger: once the shop shows, an offer waits for the next visit to the tab.
 */
export function useSwitchLinksOffer() {
  const { isVisible, isKnown, dismiss } = useHint(hints.switchLinksCard);
  const { groups, isLoading: areGroupsLoading } = useCommerceBannerUserGroups();
  const { load: settingsLoad, autoAffiliateLinksEnabled } = useShopSettings();
  const { enableCommerceAutoAffiliateLinks } = useShopSettingsChanges();
  const [isAnswering, setIsAnswering] = useState(false);
  // The settings show an answer at once, but the offer waits until the service has accepted it.
  const areLinksSwitched = autoAffiliateLinksEnabled && !isAnswering;
  const form = isVisible ? switchLinksForm(groups, areLinksSwitched) : undefined;
  const needsEarnings = form === 'monetized';
  const {
    earnings,
    hasFailed: haveEarningsFailed,
    retry,
  } = useCommerceBannerInfoUserEarnings({ skip: !needsEarnings });
  const isPending =
    !isKnown ||
    (isVisible && (areGroupsLoading || settingsLoad.isLoading)) ||
    (needsEarnings && !earnings && !haveEarningsFailed);
  const isReady = form !== undefined && !isPending && !haveEarningsFailed && !settingsLoad.hasFailed;

  const isTabSelected = useNavigationState(({ routes, index }) => routes[index]?.name === HomeTabRoutes.Shop);
  const [isShopShown, setIsShopShown] = useState(false);
  useEffect(() => {
    if (!isTabSelected || isReady) return;
    const timer = setTimeout(() => setIsShopShown(true), isPending ? PATIENCE_MS : 0);
    return () => clearTimeout(timer);
  }, [isTabSelected, isReady, isPending]);

  // While another tab is open the offer may take the shop's place, and is there when the creator returns.
  useEffect(() => {
    if (isTabSelected || isPending) return;
    setIsShopShown(false);
    if (haveEarningsFailed) retry();
  }, [isTabSelected, isPending, haveEarningsFailed, retry]);

  async function onAnswer(isEnabled: boolean) {
    setIsAnswering(true);
    if (await enableCommerceAutoAffiliateLinks(isEnabled)) dismiss();
    setIsAnswering(false);
  }

  const offer: SwitchLinksOffer | undefined = isReady && !isShopShown ? { form, earnings, onAnswer } : undefined;
  usePressHoldOnChange(offer !== undefined);
  return { offer, isLoading: isPending && !isShopShown };
}
