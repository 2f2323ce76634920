import { useEffect, useEffectEvent, type ComponentProps } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { TabBarButton } from '@/modules/common';
import { useShopTabHints } from './useShopTabHints';

type Props = Omit<ComponentProps<typeof TabBarButton>, 'tabId' | 'hasBadge'>;

/** The Shop tab's button, with its promotional badge. */
export function ShopTabButton({ onPress, ...props }: Props) {
  const { isBadgeVisible, isTooltipVisible, dismissBoth } = useShopTabHints();

  // However it was opened: links, other screens and notifications do it too.
  const onShopOpened = useEffectEvent(dismissBoth);
  const isObsolete = isTooltipVisible && props['aria-selected'] === true;
  useEffect(() => {
    if (isObsolete) onShopOpened();
  }, [isObsolete]);

  function openShop(event: GestureResponderEvent) {
    onPress?.(event);
    dismissBoth();
  }

  return <TabBarButton {...props} tabId="shop" hasBadge={isBadgeVisible} onPress={openShop} />;
}
