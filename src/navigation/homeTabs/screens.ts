import { lazyScreen, screen } from '@/modules/common';
import { LinksListView } from '@/modules/links/screens';
import { RootRoutes } from '../routes/RootRoutes';

const HomeTabNavigator = lazyScreen(() => import('./HomeTabNavigator'));

/** While the user's record is on its way there is time to fetch what comes next. One that fails is fetched again. */
export const preloadHomeTabs = (): void =>
  void Promise.allSettled([HomeTabNavigator.preload(), LinksListView.preload()]);

export const HomeTabNavigatorScreen = screen({
  name: RootRoutes.Root,
  component: HomeTabNavigator,
  options: { headerShown: false, presentation: 'modal' },
});
