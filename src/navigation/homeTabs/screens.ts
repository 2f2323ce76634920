/*
 * Declares the home tabs as the screen of the `Root` route, with this outer header turned off.
 */
import { screen } from '@/modules/common';
import { RootRoutes } from '../routes/RootRoutes';
import HomeTabNavigator from './HomeTabNavigator';

export const HomeTabNavigatorScreen = screen({
  name: RootRoutes.Root,
  component: HomeTabNavigator,
  options: { headerShown: false, presentation: 'modal' },
});
