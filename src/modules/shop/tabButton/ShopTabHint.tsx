import { useEffect, useEffectEvent } from 'react';
import { lazyScreen } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { AfterLinks } from '../shared/AfterLinks';
import { useShopTabHints } from './useShopTabHints';

const ShopTabTooltip = lazyScreen(() => import('./ShopTabTooltip'), { isOptional: true });

/** The tooltip above the tab bar that points at the Shop tab until the creator has opened it. */
export function ShopTabHint({ isShopOpen }: { isShopOpen: boolean }) {
  const { isTooltipVisible, dismissTooltip, dismissBoth } = useShopTabHints();

  // However it was opened: links, other screens and notifications do it too.
  const onShopOpened = useEffectEvent(dismissBoth);
  const isObsolete = isTooltipVisible && isShopOpen;
  useEffect(() => {
    if (isObsolete) onShopOpened();
  }, [isObsolete]);

  return (
    isTooltipVisible && (
      <AfterLinks>
        <ShopTabTooltip onPress={() => navigateTo(HomeTabRoutes.Shop)} onDismiss={dismissTooltip} />
      </AfterLinks>
    )
  );
}
