import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';
import { lazyScreen } from '@/modules/common';
import { useCachedLinkList } from '@/modules/links/shared/cache/useCachedLinkList';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { AfterLinks } from '../shared/AfterLinks';
import { useShopTabHints } from './useShopTabHints';

/** On a lower screen the hint would push the button for the first link out of sight, and waits until there is one. */
const heightForBoth = 700;

const ShopTabTooltip = lazyScreen(() => import('./ShopTabTooltip'), { isOptional: true });

/** The tooltip above the tab bar that points at the Shop tab until the creator has opened it. */
export function ShopTabHint({ isShopOpen }: { isShopOpen: boolean }) {
  const { isTooltipVisible, dismissTooltip, dismissBoth } = useShopTabHints();

  const { height } = useWindowDimensions();
  const isHeldBack = useCachedLinkList()?.totalCount === 0 && height < heightForBoth;

  function openShop() {
    navigateTo(HomeTabRoutes.Shop);
    dismissBoth();
  }

  // Links, other screens and notifications open the shop too.
  const onShopOpened = useEffectEvent(dismissBoth);
  const isObsolete = isTooltipVisible && isShopOpen;
  useEffect(() => {
    if (isObsolete) onShopOpened();
  }, [isObsolete]);

  return (
    isTooltipVisible &&
    !isHeldBack && (
      <AfterLinks>
        <ShopTabTooltip onPress={openShop} onDismiss={dismissTooltip} />
      </AfterLinks>
    )
  );
}
