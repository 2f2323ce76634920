/*
 * Declares the introduction's root screen, which loads its navigator lazily and hides the header.
 */
import { lazyScreen, screen } from '@/modules/common';
import { RootRoutes } from '../routes/RootRoutes';

export const AppIntroductionNavigator = screen({
  name: RootRoutes.AppIntroduction,
  component: lazyScreen(() => import('./IntroductionNavigator')),
  options: { headerShown: false },
});
