/*
 * Declares two screens whose modules load through a dynamic `import()`, so their code isn't pulled
 * in along with this list of routes.
 */
import { lazyScreen, screen } from '@/modules/common';
import { OnboardingRoutes } from '@/navigation/routes/nestedRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const OnboardingNavigator = screen({
  name: OnboardingRoutes.RootRoute,
  component: lazyScreen(() => import('./OnboardingStackNavigator')),
  options: { headerShown: false },
});

/**
 * Sits under a root route, which lets the signed-in app open it outside the onboarding steps.
 */
export const OnboardingAppearanceSelectionScreen = screen({
  name: RootRoutes.AppearanceSelection,
  component: lazyScreen(() => import('./appearance/AppearanceSelectionScreen')),
  options: { headerShown: false },
});
