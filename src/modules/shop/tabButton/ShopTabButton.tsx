import type { ComponentProps } from 'react';
import { TabBarBadge } from '../../common/components/tabBar/TabBarBadge';
import { TabBarButton } from '../../common/components/tabBar/TabBarButton';
import { ShopTabTooltip } from './ShopTabTooltip';
import { useShopTabMarks } from './useShopTabMarks';

type Props = Omit<ComponentProps<typeof TabBarButton>, 'tabId' | 'marks'>;

/** The shop's tab, with what invites to it. */
export function ShopTabButton({ onPress, ...props }: Props) {
  const { isBadgeVisible, isTooltipVisible, dismissTooltip, openShop } = useShopTabMarks();
  return (
    <TabBarButton
      {...props}
      tabId="shop"
      onPress={(event) => {
        onPress?.(event);
        openShop();
      }}
      marks={
        <>
          {isBadgeVisible && <TabBarBadge />}
          {isTooltipVisible && <ShopTabTooltip onDismiss={dismissTooltip} />}
        </>
      }
    />
  );
}
