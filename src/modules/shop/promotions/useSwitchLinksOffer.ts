import { useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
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
 * The offer to switch the creator's links, which takes the place of the shop until it is answered. One that loads slowly
 * or not at all waits for the next visit to the tab: it mustn't hide the shop, or replace it under the creator's finger.
 */
export function useSwitchLinksOffer() {
  const { isVisible, isKnown, dismiss } = useHint(hints.switchLinksCard);
  const { groups, isLoading: areGroupsLoading } = useCommerceBannerUserGroups();
  const { autoAffiliateLinksEnabled } = useShopSettings();
  const { enableCommerceAutoAffiliateLinks } = useShopSettingsChanges();
  const [isAnswering, setIsAnswering] = useState(false);
  // The settings show an answer at once, but the offer waits until the service has accepted it.
  const areLinksSwitched = autoAffiliateLinksEnabled && !isAnswering;
  const form = isVisible ? switchLinksForm(groups, areLinksSwitched) : undefined;
  const needsEarnings = form === 'monetized';
  const { earnings, hasFailed, retry } = useCommerceBannerInfoUserEarnings({ skip: !needsEarnings });
  const isPending = !isKnown || (isVisible && areGroupsLoading) || (needsEarnings && !earnings && !hasFailed);

  const isTabSelected = useNavigationState(({ routes, index }) => routes[index]?.name === HomeTabRoutes.Shop);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isPending && !hasFailed) return;
    const timer = setTimeout(() => setIsLate(true), hasFailed ? 0 : PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isPending, hasFailed]);

  // While another tab is open the offer may take the shop's place, and is there when the creator returns.
  useEffect(() => {
    if (isTabSelected || isPending) return;
    if (hasFailed) retry();
    else setIsLate(false);
  }, [isTabSelected, isPending, hasFailed, retry]);

  async function onAnswer(isEnabled: boolean) {
    setIsAnswering(true);
    if (await enableCommerceAutoAffiliateLinks(isEnabled)) dismiss();
    setIsAnswering(false);
  }

  const offer: SwitchLinksOffer | undefined =
    form && !isPending && !hasFailed && !isLate ? { form, earnings, onAnswer } : undefined;
  return { offer, isLoading: isPending && !isLate };
}
