import { lazyScreen, plainScreen, screen } from '@/modules/common';
import { OnboardingRoutes } from '@/navigation/routes/nestedRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const OnboardingNavigator = screen({
  name: OnboardingRoutes.RootRoute,
  component: lazyScreen(() => import('./OnboardingStart')),
  options: { headerShown: false },
});

export const OnboardingAppearanceSelectionScreen = screen({
  name: RootRoutes.AppearanceSelection,
  component: plainScreen('onboardingAppearanceSelection:chooseAppearance'),
  options: { headerShown: false },
});
