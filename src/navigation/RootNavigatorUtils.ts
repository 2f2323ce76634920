import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { registerNavigator } from '@/core/handles/navigator';
import { holdPresses } from '@/platform/pressHold';
import { HomeTabRoutes } from './routes/HomeTabRoutes';
import { RootRoutes } from './routes/RootRoutes';

/** Earnings is excluded: its route name is also the wallet's root screen, which exists in both tab layouts. */
const tabs: readonly string[] = Object.values(HomeTabRoutes).filter((name) => name !== HomeTabRoutes.Earnings);
const isTabOnly = (name: string): boolean => tabs.includes(name);

const NavigatorRef = createNavigationContainerRef<ParamListBase>();

/** Navigation for code outside screens. Lower layers can't import this, and reach it through `registerNavigator`. */
export const RootNavigatorUtils = {
  NavigatorRef,
  isReady: (): boolean => NavigatorRef.isReady(),

  /** Navigating to a tab pops the screens that cover the tabs. */
  navigate(name: string, parameters?: object): void {
    if (!NavigatorRef.isReady()) return;
    if (!isTabOnly(name)) return NavigatorRef.navigate(name, parameters);
    // After a press beside the tab bar, another page is under the finger. `ScreenPressHold` sees to screens that open.
    holdPresses();
    NavigatorRef.navigate(RootRoutes.Root, { screen: name, params: parameters }, { pop: true });
  },

  getCurrentRouteName: (): string => (NavigatorRef.isReady() ? (NavigatorRef.getCurrentRoute()?.name ?? '') : ''),
};

registerNavigator(RootNavigatorUtils);
