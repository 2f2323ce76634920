import { lazyScreen } from '../../modules/common/screens/lazyScreen';
import { screen } from '../../modules/common/screens/screenRecords';
import { RootRoutes } from '../routes/RootRoutes';

export const HomeTabNavigatorScreen = screen({
  name: RootRoutes.Root,
  component: lazyScreen(() => import('./HomeTabNavigator')),
  options: { headerShown: false, presentation: 'modal' },
});
