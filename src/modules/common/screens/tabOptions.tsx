import type { BottomTabBarButtonProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentProps } from 'react';
import { Header } from '../components/headers/Header';
import { TabBarButton } from '../components/tabBar/TabBarButton';
import type { TabBarTabId } from '../components/tabBar/tabTables';

/** Tab options to combine: `options: { ...withTabHeader({ screen: 'analytics' }), ...withTabButton('analytics') }`. */
export const withTabHeader = (header: ComponentProps<typeof Header>): BottomTabNavigationOptions => ({
  headerTitle: () => <Header {...header} />,
  headerTitleAlign: 'left',
  // The title slot carries the buttons too, so it takes the whole width.
  headerTitleContainerStyle: { flexGrow: 1, flexShrink: 1, flexBasis: '100%', maxWidth: '100%' },
  headerShadowVisible: false,
});

export const withTabButton = (tabId: TabBarTabId): BottomTabNavigationOptions => ({
  tabBarButton: (button) => <TabBarButton {...buttonProps(button)} tabId={tabId} />,
});

/** Picks the props that our button needs, dropping the tab bar's own styles and children. */
export const buttonProps = ({ 'aria-selected': isSelected, onPress }: BottomTabBarButtonProps) => ({
  'aria-selected': isSelected,
  onPress,
});
