import { OnboardingState } from '@/services/user/onboardingSteps';

export type RouteSet = 'Unauthenticated' | 'Onboarding' | 'AppIntroduction' | 'Authenticated';

type UserProgress = { isAuthenticated: boolean; onboardingState: OnboardingState; hasIncompleteSteps: boolean };

/** Chooses the available screens from the sign-in, onboarding and introduction state. */
export function chooseRouteSet({ isAuthenticated, onboardingState, hasIncompleteSteps }: UserProgress): RouteSet {
  if (!isAuthenticated || onboardingState === OnboardingState.Unknown) return 'Unauthenticated';
  if (onboardingState === OnboardingState.Incomplete) return 'Onboarding';
  return hasIncompleteSteps ? 'AppIntroduction' : 'Authenticated';
}
