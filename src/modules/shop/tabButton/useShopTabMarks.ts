/*
 * Decides whether the shop tab shows its badge and its tooltip, and records their dismissal. Each
 * hint has its own AsyncStorage key, which `useHint` reads after mounting and sets to 'true' on
 * dismissal. Both dismissals also send a mutation that sets the selected account's badge to null.
 */
import { useEffect, useState } from 'react';
import { useSetCommerceOnboardingTabBadgeMutation } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { UserStore } from '@/core/user/UserStore';

/**
 * `showsWhenUnknown` is the fallback for a failed read: the badge then stays hidden, while the
 * tooltip shows.
 */
type Hint = { key: string; showsWhenUnknown: boolean; readingFailed: string; savingFailed: string };

const badgeHint: Hint = {
  key: AsyncStorageKeys.DizoShopTabBadgeTapped,
  showsWhenUnknown: false,
  readingFailed: 'Error reading Shop Tab Badge Visibility:',
  savingFailed: 'Error saving Shop Tab Badge visibility to AsyncStorage:',
};

const tooltipHint: Hint = {
  key: AsyncStorageKeys.DizoShopTabTooltipCompleted,
  showsWhenUnknown: true,
  readingFailed: 'Error reading Shop Tab Tooltip Visibility:',
  savingFailed: 'Error saving Shop Tab Tooltip Visibility to AsyncStorage:',
};

/** The dot and the tooltip at the shop's tab. Each goes for good, for every account on the device. */
export function useShopTabMarks() {
  const badge = useHint(badgeHint);
  const tooltip = useHint(tooltipHint);
  const clearBadgeOfAccount = useClearBadgeOfAccount();

  function dismissTooltip() {
    tooltip.dismiss();
    clearBadgeOfAccount();
  }

  function dismissBoth() {
    // Only a badge that is showing gets its key written. The tooltip's key is written in either
    // case.
    if (badge.isVisible) badge.dismiss();
    dismissTooltip();
  }

  return { isBadgeVisible: badge.isVisible, isTooltipVisible: tooltip.isVisible, dismissTooltip, dismissBoth };
}

/** Something that shows until it was dismissed once on this device. It waits for the device's answer, so as not to flash. */
function useHint({ key, showsWhenUnknown, readingFailed, savingFailed }: Hint) {
  const logger = useLogger();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    // Only the exact string 'true' hides a hint; another stored value shows it.
    AsyncStorage.getItem(key, '').then(
      (stored) => setIsVisible(stored !== 'true'),
      (error) => {
        logger.error(readingFailed, error);
        setIsVisible(showsWhenUnknown);
      },
    );
  }, [key, showsWhenUnknown, readingFailed, logger]);

  function dismiss() {
    // Hides the hint without waiting for the write. If the write fails, the hint stays hidden
    // until the hook mounts again and reads the storage anew.
    setIsVisible(false);
    AsyncStorage.setItem(key, 'true').catch((error) => logger.error(savingFailed, error));
  }

  return { isVisible, dismiss };
}

function useClearBadgeOfAccount() {
  const logger = useLogger();
  const [setTabBadge] = useSetCommerceOnboardingTabBadgeMutation({
    onError: (error) => logger.error('useSetCommerceOnboardingTabBadgeMutation', error),
  });
  return () => {
    // Read at the moment of the call, so that a change of account since the last render counts.
    const accountUuid = UserStore.getState().user?.selectedAccount?.uuid ?? '';
    void setTabBadge({ variables: { accountUuid, tabBadge: null } });
  };
}
