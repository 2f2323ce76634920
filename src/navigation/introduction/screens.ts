import { lazyScreen } from '../../modules/common/screens/lazyScreen';
import { screen } from '../../modules/common/screens/screenRecords';
import { RootRoutes } from '../routes/RootRoutes';

export const AppIntroductionNavigator = screen({
  name: RootRoutes.AppIntroduction,
  component: lazyScreen(() => import('./IntroductionNavigator')),
  options: { headerShown: false },
});
