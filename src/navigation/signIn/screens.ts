import { screen } from '@/modules/common';
import { RootRoutes } from '../routes/RootRoutes';
import { SignInView } from './SignInView';

export const SignInScreen = screen({
  name: RootRoutes.SignIn,
  component: SignInView,
  options: { headerShown: false },
});
