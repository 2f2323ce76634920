import { OnboardingState } from '@/services/user/onboardingSteps';
import { chooseRouteSet } from './routeSet';

const { Unknown, Incomplete, Complete } = OnboardingState;

test.each([
  [false, Complete, false, 'Unauthenticated'],
  [true, Unknown, true, 'Unauthenticated'],
  [true, Incomplete, true, 'Onboarding'],
  [true, Complete, true, 'AppIntroduction'],
  [true, Complete, false, 'Authenticated'],
])('signed in: %s, onboarding %s, prompts due: %s', (isAuthenticated, onboardingState, hasIncompleteSteps, set) =>
  expect(chooseRouteSet({ isAuthenticated, onboardingState, hasIncompleteSteps })).toBe(set),
);
