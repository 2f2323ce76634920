import { HomeTabRoutes } from '../../navigation/routes/HomeTabRoutes';
import { plainScreen } from '../common/screens/PlainScreen';
import { withTabButton } from '../common/screens/tabOptions';
import { tab } from '../common/screens/tabRecords';

export const ProfileScreen = tab({
  name: HomeTabRoutes.Profile,
  component: plainScreen('Global:profile'),
  options: { headerShown: false, ...withTabButton('profile') },
});
