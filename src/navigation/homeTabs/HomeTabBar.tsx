import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { ShopTabHint } from '@/modules/shop/tabButton/ShopTabHint';
import { HomeTabRoutes } from '../routes/HomeTabRoutes';

/** The tab bar. The Shop tab's hint floats above it, over the first tab: in others it would cover buttons. */
export function HomeTabBar(props: BottomTabBarProps) {
  const { routes, index } = props.state;
  return (
    <View>
      <View style={[styles.hint, index > 0 && styles.hidden]}>
        <ShopTabHint isShopOpen={routes[index]?.name === HomeTabRoutes.Shop} />
      </View>
      <BottomTabBar {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { position: 'absolute', bottom: '100%', left: 0, right: 0, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
