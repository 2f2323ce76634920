import type { ComponentProps } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { TabBarButton } from '@/modules/common';
import { ShopTabTooltip } from './ShopTabTooltip';
import { useShopTabMarks } from './useShopTabMarks';

type Props = Omit<ComponentProps<typeof TabBarButton>, 'tabId' | 'hasBadge'>;

/** The shop's tab, with what invites to it. */
export function ShopTabButton({ onPress, ...props }: Props) {
  const { isBadgeVisible, isTooltipVisible, dismissTooltip, dismissBoth } = useShopTabMarks();

  function openShop(event: GestureResponderEvent) {
    onPress?.(event);
    dismissBoth();
  }

  return (
    <View style={styles.place}>
      <TabBarButton {...props} tabId="shop" hasBadge={isBadgeVisible} onPress={openShop} />
      {/* Beside the button: within it, a screen reader would find neither the words nor the way to close them. */}
      {isTooltipVisible && <ShopTabTooltip onPress={openShop} onDismiss={dismissTooltip} />}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
