import { useState } from 'react';
import { useOnboardingContext } from '@/services/user/OnboardingContext';
import { useAuthState } from '@/services/user/useAuthState';
import { useAppIntroductionStore } from './introduction/AppIntroductionStore';
import { chooseRouteSet, type RouteSet } from './routeSet';

/** Follows the user. No set comes up only to give way to the next one at once. */
export function useRouteSet(): RouteSet {
  const isAuthenticated = useAuthState();
  const { onboardingState } = useOnboardingContext();
  const { hasIncompleteSteps, isDeciding } = useAppIntroductionStore();
  const chosen = chooseRouteSet({ isAuthenticated, onboardingState, hasIncompleteSteps });
  const [shown, setShown] = useState(chosen);
  if (!isDeciding && shown !== chosen) setShown(chosen);
  return shown;
}
