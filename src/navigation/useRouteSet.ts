import { useState } from 'react';
import { useOnboardingContext } from '@/services/user/OnboardingContext';
import { useAuthState } from '@/services/user/useAuthState';
import { useAppIntroductionStore } from './introduction/AppIntroductionStore';
import { chooseRouteSet, type RouteSet } from './routeSet';

/** The current route set. It doesn't change while the introduction is deciding, so no set flashes briefly. */
export function useRouteSet(): RouteSet {
  const isAuthenticated = useAuthState();
  const { onboardingState } = useOnboardingContext();
  const { hasIncompleteSteps, isDeciding } = useAppIntroductionStore();
  const chosen = chooseRouteSet({ isAuthenticated, onboardingState, hasIncompleteSteps });
  const [shown, setShown] = useState(chosen);
  if (!isDeciding && shown !== chosen) setShown(chosen);
  return shown;
}
