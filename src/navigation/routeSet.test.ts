/*
 * Checks the route set chosen for each combination of user state in a table.
 */
import { OnboardingState } from '@/services/user/onboardingSteps';
import { chooseRouteSet } from './routeSet';

const { Unknown, Incomplete, Complete } = OnboardingState;

// The optional fifth value is the account's availability. Only the last row sets it to false,
// which shows that a missing account wins over prompts that are due.
test.each([
  [false, Complete, false, 'Unauthenticated'],
  [true, Unknown, true, 'Unauthenticated'],
  [true, Incomplete, true, 'Onboarding'],
  [true, Complete, true, 'AppIntroduction'],
  [true, Complete, false, 'Authenticated'],
  [true, Complete, true, 'AccountChoice', false],
])(
  'signed in: %s, onboarding %s, prompts due: %s: %s',
  (isAuthenticated, onboardingState, hasIncompleteSteps, set, isAccountAvailable = true) =>
    expect(chooseRouteSet({ isAuthenticated, onboardingState, isAccountAvailable, hasIncompleteSteps })).toBe(set),
);
