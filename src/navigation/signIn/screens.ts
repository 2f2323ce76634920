/*
 * Defines the sign-in screen for the root routes, without a header and with a lazily imported
 * view.
 */
import { lazyScreen, screen } from '@/modules/common';
import { RootRoutes } from '../routes/RootRoutes';

export const SignInView = lazyScreen(() => import('./SignInView'));

export const SignInScreen = screen({
  name: RootRoutes.SignIn,
  component: SignInView,
  options: { headerShown: false },
});
