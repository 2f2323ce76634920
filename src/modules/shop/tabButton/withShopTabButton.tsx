import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { buttonProps } from '../../common/screens/tabOptions';
import { ShopTabButton } from './ShopTabButton';

export const withShopTabButton: BottomTabNavigationOptions = {
  tabBarButton: (button) => <ShopTabButton {...buttonProps(button)} />,
};
