import { lazyScreen } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { holdPresses } from '@/platform/pressHold';
import { AfterLinks } from '../shared/AfterLinks';
import { useShopTabHints } from './useShopTabHints';

const ShopTabTooltip = lazyScreen(() => import('./ShopTabTooltip'), { isOptional: true });

/** The tooltip at the end of the first tab that points at the Shop tab until the creator has opened it. */
export function ShopTabHint() {
  const { isTooltipVisible, dismissTooltip } = useShopTabHints();

  function dismiss() {
    dismissTooltip();
    // What was above it comes under the finger.
    holdPresses();
  }

  return (
    isTooltipVisible && (
      <AfterLinks>
        <ShopTabTooltip onPress={() => navigateTo(HomeTabRoutes.Shop)} onDismiss={dismiss} />
      </AfterLinks>
    )
  );
}
