import { hints } from '../shared/hints';
import { useCommerceBannerUserGroups } from '../shared/useCommerceBannerUserGroups';
import { useHint } from '../shared/useHint';
import { switchLinksForm } from './switchLinksForm';
import type { SwitchLinksOffer } from './SwitchLinksModal';
import { useCommerceBannerInfoUserEarnings } from './useCommerceBannerInfoUserEarnings';

/** The offer to switch the creator's links. Until it is answered, it takes the place of the storefront. */
export function useSwitchLinksOffer() {
  const { isVisible, isKnown, dismiss } = useHint(hints.switchLinksCard);
  const { groups, isLoading } = useCommerceBannerUserGroups();
  const form = isVisible ? switchLinksForm(groups) : undefined;
  const { earnings, hasFailed } = useCommerceBannerInfoUserEarnings({ skip: form !== 'monetized' });
  // An offer whose figures don't load waits for another time: it mustn't keep the creator from the shop.
  const offer: SwitchLinksOffer | undefined = form && !hasFailed ? { form, earnings, onAnswered: dismiss } : undefined;
  return {
    offer,
    /** Whether storage has said if the offer was answered before. */
    isKnown,
    /** The account's groups decide on the offer. */
    areGroupsLoading: isLoading,
  };
}
