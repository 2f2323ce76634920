/*
 * Tab options that draw the tab's button as `ShopTabButton`, fed through `buttonProps`.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { buttonProps } from '@/modules/common';
import { ShopTabButton } from './ShopTabButton';

export const withShopTabButton: BottomTabNavigationOptions = {
  tabBarButton: (button) => <ShopTabButton {...buttonProps(button)} />,
};
