import { lazyScreen, screen } from '@/modules/common';
import { LinksListView } from '@/modules/links/screens';
import { RootRoutes } from '../routes/RootRoutes';

const HomeTabNavigator = lazyScreen(() => import('./HomeTabNavigator'));

/** Loads the tabs' code while the user is being fetched. A failed import is retried when the screen renders. */
export const preloadHomeTabs = (): void =>
  void Promise.allSettled([HomeTabNavigator.preload(), LinksListView.preload()]);

export const HomeTabNavigatorScreen = screen({
  name: RootRoutes.Root,
  component: HomeTabNavigator,
  options: { headerShown: false, presentation: 'modal' },
});
