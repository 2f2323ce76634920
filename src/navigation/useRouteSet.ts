import { useRef } from 'react';
import { useOnboardingContext } from '../services/user/OnboardingContext';
import { useUserContext } from '../services/user/UserContext';
import { AppIntroductionStore } from './introduction/AppIntroductionStore';
import { chooseRouteSet, type RouteSet } from './routeSet';

/** Follows the user. No set comes up only to give way to the next one at once. */
export function useRouteSet(): RouteSet {
  const { isAuthenticated } = useUserContext();
  const { onboardingState } = useOnboardingContext();
  const { hasIncompleteSteps, isDeciding } = AppIntroductionStore();
  const chosen = chooseRouteSet({ isAuthenticated, onboardingState, hasIncompleteSteps });
  const shown = useRef(chosen);
  if (!isDeciding) shown.current = chosen;
  return shown.current;
}
