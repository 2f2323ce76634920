import { plainScreen, tab, withTabButton } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';

export const ProfileScreen = tab({
  name: HomeTabRoutes.Profile,
  component: plainScreen('Global:profile'),
  options: { headerShown: false, ...withTabButton('profile') },
});
