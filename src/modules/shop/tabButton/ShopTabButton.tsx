import { useEffect, useEffectEvent, type ComponentProps } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { lazyScreen, TabBarButton } from '@/modules/common';
import { AfterLinks } from '../shared/AfterLinks';
import { useShopTabHints } from './useShopTabHints';

const ShopTabHint = lazyScreen(() => import('./ShopTabHint'), { isOptional: true });

type Props = Omit<ComponentProps<typeof TabBarButton>, 'tabId' | 'hasBadge'>;

/** The Shop tab's button, with its badge and its hint until the creator has opened the tab. */
export function ShopTabButton({ onPress, ...props }: Props) {
  const { isBadgeVisible, isHintVisible, dismiss } = useShopTabHints();

  function openShop(event: GestureResponderEvent) {
    onPress?.(event);
    dismiss();
  }

  // Links, other screens and notifications open the tab too.
  const onOpened = useEffectEvent(dismiss);
  const isObsolete = isHintVisible && props['aria-selected'];
  useEffect(() => {
    if (isObsolete) onOpened();
  }, [isObsolete]);

  return (
    <View style={styles.fill}>
      <TabBarButton {...props} tabId="shop" hasBadge={isBadgeVisible} onPress={openShop} />
      {isHintVisible && (
        <AfterLinks>
          <ShopTabHint />
        </AfterLinks>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
