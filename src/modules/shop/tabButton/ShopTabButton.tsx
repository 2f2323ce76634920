import type { ComponentProps } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { TabBarButton } from '@/modules/common';
import { useShopTabHints } from './useShopTabHints';

type Props = Omit<ComponentProps<typeof TabBarButton>, 'tabId' | 'hasBadge'>;

/** The Shop tab's button, with its promotional badge. */
export function ShopTabButton({ onPress, ...props }: Props) {
  const { isBadgeVisible, dismissBoth } = useShopTabHints();

  function openShop(event: GestureResponderEvent) {
    onPress?.(event);
    dismissBoth();
  }

  return <TabBarButton {...props} tabId="shop" hasBadge={isBadgeVisible} onPress={openShop} />;
}
