/*
 * Joins the two device hints for the Shop tab with the badge that is kept per account. Both ways
 * of dismissing end in `dismissTooltip`, which dismisses the tooltip's hint and then sets the
 * account's badge to null through a mutation.
 */
import { useSetCommerceOnboardingTabBadgeMutation } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';

/** The Shop tab's badge and tooltip. Once dismissed, each stays hidden for every account on the device. */
export function useShopTabHints() {
  const badge = useHint(hints.tabBadge);
  const tooltip = useHint(hints.tabTooltip);
  const clearAccountBadge = useClearAccountBadge();

  function dismissTooltip() {
    tooltip.dismiss();
    clearAccountBadge();
  }

  function dismissBoth() {
    if (badge.isVisible) badge.dismiss();
    dismissTooltip();
  }

  return { isBadgeVisible: badge.isVisible, isTooltipVisible: tooltip.isVisible, dismissTooltip, dismissBoth };
}

function useClearAccountBadge() {
  const logger = useLogger();
  const [setTabBadge] = useSetCommerceOnboardingTabBadgeMutation({
    onError: (error) => logger.error('useSetCommerceOnboardingTabBadgeMutation', error),
  });
  return () => {
    // Read when the function is called, not when the hook renders, so the mutation names the
    // account that is selected at that moment.
    const accountUuid = selectedAccountUuid();
    void setTabBadge({ variables: { accountUuid, tabBadge: null } });
  };
}
