import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { registerNavigator } from '@/core/handles/navigator';
import { HomeTabRoutes } from './routes/HomeTabRoutes';
import { RootRoutes } from './routes/RootRoutes';

/** The wallet is a tab in one layout and a screen in both. */
const tabs: readonly string[] = Object.values(HomeTabRoutes).filter((name) => name !== HomeTabRoutes.Earnings);
const isTabOnly = (name: string): boolean => tabs.includes(name);

const NavigatorRef = createNavigationContainerRef<ParamListBase>();

/** The hold that code outside screens has on the navigation. Lower layers reach it through their own handle. */
export const RootNavigatorUtils = {
  NavigatorRef,
  isReady: (): boolean => NavigatorRef.isReady(),

  /** A tab is opened where it is, below whatever covers the tabs. */
  navigate(name: string, parameters?: object): void {
    if (!NavigatorRef.isReady()) return;
    if (isTabOnly(name)) NavigatorRef.navigate(RootRoutes.Root, { screen: name, params: parameters }, { pop: true });
    else NavigatorRef.navigate(name, parameters);
  },

  getCurrentRouteName: (): string => (NavigatorRef.isReady() ? (NavigatorRef.getCurrentRoute()?.name ?? '') : ''),
};

registerNavigator(RootNavigatorUtils);
