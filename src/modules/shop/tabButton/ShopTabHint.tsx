import { lazyScreen } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { AfterLinks } from '../shared/AfterLinks';
import { useShopTabHints } from './useShopTabHints';

const ShopTabTooltip = lazyScreen(() => import('./ShopTabTooltip'), { isOptional: true });

/** The tooltip above the tab bar that points at the Shop tab until the creator has opened it. */
export function ShopTabHint() {
  const { isTooltipVisible, dismissTooltip, dismissBoth } = useShopTabHints();

  function openShop() {
    navigateTo(HomeTabRoutes.Shop);
    dismissBoth();
  }

  return (
    isTooltipVisible && (
      <AfterLinks>
        <ShopTabTooltip onPress={openShop} onDismiss={dismissTooltip} />
      </AfterLinks>
    )
  );
}
