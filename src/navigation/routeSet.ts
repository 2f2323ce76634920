import { OnboardingState } from '@/services/user/onboardingSteps';

export type RouteSet = 'Unauthenticated' | 'Onboarding' | 'AppIntroduction' | 'Authenticated';

type Situation = { isAuthenticated: boolean; onboardingState: OnboardingState; hasIncompleteSteps: boolean };

/** Who is signed in, and how far they have come, decides which screens there are. */
export function chooseRouteSet({ isAuthenticated, onboardingState, hasIncompleteSteps }: Situation): RouteSet {
  if (!isAuthenticated || onboardingState === OnboardingState.Unknown) return 'Unauthenticated';
  if (onboardingState === OnboardingState.Incomplete) return 'Onboarding';
  return hasIncompleteSteps ? 'AppIntroduction' : 'Authenticated';
}
