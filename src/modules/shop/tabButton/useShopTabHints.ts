import { useSetCommerceOnboardingTabBadgeMutation } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';

/** The Shop tab's badge and hint. Once dismissed, they stay hidden for every account on the device. */
export function useShopTabHints() {
  const badge = useHint(hints.tabBadge);
  const hint = useHint(hints.tabTooltip);
  const clearAccountBadge = useClearAccountBadge();

  function dismiss() {
    if (badge.isVisible) badge.dismiss();
    hint.dismiss();
    clearAccountBadge();
  }

  return { isBadgeVisible: badge.isVisible, isHintVisible: hint.isVisible, dismiss };
}

function useClearAccountBadge() {
  const logger = useLogger();
  const [setTabBadge] = useSetCommerceOnboardingTabBadgeMutation({
    onError: (error) => logger.error('useSetCommerceOnboardingTabBadgeMutation', error),
  });
  return () => {
    const accountUuid = selectedAccountUuid();
    void setTabBadge({ variables: { accountUuid, tabBadge: null } });
  };
}
