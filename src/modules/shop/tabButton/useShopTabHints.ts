import { useEffect, useState } from 'react';
import { useSetCommerceOnboardingTabBadgeMutation } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { UserStore } from '@/core/user/UserStore';

type Hint = { key: string; showsOnReadError: boolean; readErrorMessage: string; saveErrorMessage: string };

const badgeHint: Hint = {
  key: AsyncStorageKeys.DizoShopTabBadgeTapped,
  showsOnReadError: false,
  readErrorMessage: 'Error reading Shop Tab Badge Visibility:',
  saveErrorMessage: 'Error saving Shop Tab Badge visibility to AsyncStorage:',
};

const tooltipHint: Hint = {
  key: AsyncStorageKeys.DizoShopTabTooltipCompleted,
  showsOnReadError: true,
  readErrorMessage: 'Error reading Shop Tab Tooltip Visibility:',
  saveErrorMessage: 'Error saving Shop Tab Tooltip Visibility to AsyncStorage:',
};

/** The Shop tab's badge and tooltip. Once dismissed, each stays hidden for every account on the device. */
export function useShopTabHints() {
  const badge = useHint(badgeHint);
  const tooltip = useHint(tooltipHint);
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

/** A hint that shows until it is dismissed on this device. Hidden until storage has been read, so it doesn't flash. */
function useHint({ key, showsOnReadError, readErrorMessage, saveErrorMessage }: Hint) {
  const logger = useLogger();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    AsyncStorage.getItem(key, '').then(
      (stored) => setIsVisible(stored !== 'true'),
      (error) => {
        logger.error(readErrorMessage, error);
        setIsVisible(showsOnReadError);
      },
    );
  }, [key, showsOnReadError, readErrorMessage, logger]);

  function dismiss() {
    setIsVisible(false);
    AsyncStorage.setItem(key, 'true').catch((error) => logger.error(saveErrorMessage, error));
  }

  return { isVisible, dismiss };
}

function useClearAccountBadge() {
  const logger = useLogger();
  const [setTabBadge] = useSetCommerceOnboardingTabBadgeMutation({
    onError: (error) => logger.error('useSetCommerceOnboardingTabBadgeMutation', error),
  });
  return () => {
    const accountUuid = UserStore.getState().user?.selectedAccount?.uuid ?? '';
    void setTabBadge({ variables: { accountUuid, tabBadge: null } });
  };
}
