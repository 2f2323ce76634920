/*
 * Maps the user's progress to one set of screens. The checks run in order and the first match
 * wins, so each later check can rely on the earlier ones having passed.
 */
import { OnboardingState } from '@/services/user/onboardingSteps';

export type RouteSet = 'Unauthenticated' | 'Onboarding' | 'AccountChoice' | 'AppIntroduction' | 'Authenticated';

type UserProgress = {
  isAuthenticated: boolean;
  onboardingState: OnboardingState;
  isAccountAvailable: boolean;
  hasIncompleteSteps: boolean;
};

/** Chooses the available screens from the sign-in, onboarding and introduction state, and the selected account. */
export function chooseRouteSet({
  isAuthenticated,
  onboardingState,
  isAccountAvailable,
  hasIncompleteSteps,
}: UserProgress): RouteSet {
  // A signed-in user whose onboarding state is still unknown stays here, where `SignInView` shows
  // a loader.
  if (!isAuthenticated || onboardingState === OnboardingState.Unknown) return 'Unauthenticated';
  if (onboardingState === OnboardingState.Incomplete) return 'Onboarding';
  if (!isAccountAvailable) return 'AccountChoice';
  return hasIncompleteSteps ? 'AppIntroduction' : 'Authenticated';
}
