import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { ShopTabHint } from '@/modules/shop/tabButton/ShopTabHint';
import { HomeTabRoutes } from '../routes/HomeTabRoutes';

/** The tab bar. The Shop tab's hint floats above it, over the list of links: in other tabs it would cover buttons. */
export function HomeTabBar(props: BottomTabBarProps) {
  const { routes, index } = props.state;
  const openTab = routes[index]?.name;
  return (
    <View>
      <View style={[styles.hint, openTab !== HomeTabRoutes.LinkEditorList && styles.hidden]}>
        <ShopTabHint isShopOpen={openTab === HomeTabRoutes.Shop} />
      </View>
      <BottomTabBar {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { position: 'absolute', bottom: '100%', left: 0, right: 0, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
