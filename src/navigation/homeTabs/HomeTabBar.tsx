import { BottomTabBar, BottomTabBarHeightCallbackContext, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { View } from 'react-native';
import { ShopTabHint } from '@/modules/shop/tabButton/ShopTabHint';
import { HomeTabRoutes } from '../routes/HomeTabRoutes';

/** The tab bar with the Shop tab's hint above it. The open tab ends where the hint begins, so it covers no button there. */
export function HomeTabBar(props: BottomTabBarProps) {
  const { routes, index } = props.state;
  const onHeightChange = use(BottomTabBarHeightCallbackContext);
  return (
    <View onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}>
      <ShopTabHint isShopOpen={routes[index]?.name === HomeTabRoutes.Shop} />
      {/* The bar would report its own height, without the hint's. */}
      <BottomTabBarHeightCallbackContext value={undefined}>
        <BottomTabBar {...props} />
      </BottomTabBarHeightCallbackContext>
    </View>
  );
}
