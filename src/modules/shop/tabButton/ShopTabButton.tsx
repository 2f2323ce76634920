import type { ComponentProps } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { lazyScreen, TabBarButton } from '@/modules/common';
import { AfterLinks } from '../shared/AfterLinks';
import { useShopTabHints } from './useShopTabHints';

const ShopTabTooltip = lazyScreen(() => import('./ShopTabTooltip'), { isOptional: true });

type Props = Omit<ComponentProps<typeof TabBarButton>, 'tabId' | 'hasBadge'>;

/** The Shop tab's button, with its promotional badge and tooltip. */
export function ShopTabButton({ onPress, ...props }: Props) {
  const { isBadgeVisible, isTooltipVisible, dismissTooltip, dismissBoth } = useShopTabHints();

  function openShop(event: GestureResponderEvent) {
    onPress?.(event);
    dismissBoth();
  }

  return (
    <View style={styles.container}>
      <TabBarButton {...props} tabId="shop" hasBadge={isBadgeVisible} onPress={openShop} />
      {/* A sibling of the button: inside it, screen readers couldn't reach the text or the close button. */}
      {isTooltipVisible && (
        <AfterLinks>
          <ShopTabTooltip onPress={openShop} onDismiss={dismissTooltip} />
        </AfterLinks>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
