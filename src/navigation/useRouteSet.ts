/*
 * Gathers sign-in, onboarding, account and introduction state and lets `chooseRouteSet` pick the
 * navigator's route set from it, holding the previous choice back while the introduction decides.
 */
import { useState } from 'react';
import { useUserStore } from '@/core/user/UserStore';
import { useOnboardingContext } from '@/services/user/OnboardingContext';
import { useAuthState } from '@/services/user/useAuthState';
import { useAppIntroductionStore } from './introduction/AppIntroductionStore';
import { chooseRouteSet, type RouteSet } from './routeSet';

/** The current route set. It doesn't change while the introduction is deciding, so no set flashes briefly. */
export function useRouteSet(): RouteSet {
  const isAuthenticated = useAuthState();
  const { onboardingState } = useOnboardingContext();
  const isAccountAvailable = useUserStore((state) => state.isAccountAvailable);
  const { hasIncompleteSteps, isDeciding } = useAppIntroductionStore();
  const chosen = chooseRouteSet({ isAuthenticated, onboardingState, isAccountAvailable, hasIncompleteSteps });
  const [shown, setShown] = useState(chosen);
  // Setting state while rendering makes React render again at once, before the outdated set is
  // painted. The comparison ends that loop, so `chooseRouteSet` must return an identical value for
  // equal input.
  if (!isDeciding && shown !== chosen) setShown(chosen);
  return shown;
}
