import { createContext, useCallback, useContext, useEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { hasAccount } from '@/core/user/User';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { useUserStore } from '@/core/user/UserStore';
import { OnboardingState, onboardingStateOf } from './onboardingSteps';

type OnboardingContextValue = {
  onboardingState: OnboardingState;
  completedOnboardingSteps: { verticalSelection: boolean; appearanceSelection: boolean };
  finishOnboarding: () => void;
};

const OnboardingContext = createContext<OnboardingContextValue>({
  onboardingState: OnboardingState.Unknown,
  completedOnboardingSteps: { verticalSelection: true, appearanceSelection: true },
  finishOnboarding: () => undefined,
});

export const OnboardingContextProvider = ({ children }: PropsWithChildren) => (
  <OnboardingContext value={useOnboardingState()}>{children}</OnboardingContext>
);

export const useOnboardingContext = (): OnboardingContextValue => useContext(OnboardingContext);

/**
 * A new user stays in onboarding until its last step, even once the account exists. After a restart, a user with an
 * account counts as done.
 */
function useOnboardingState(): OnboardingContextValue {
  const user = useUserStore((state) => state.user);
  const [hasFinished, setHasFinished] = useState(true);
  // The category step creates the account.
  const verticalSelection = hasAccount(user);

  useEffect(() => {
    if (user && !verticalSelection) setHasFinished(false);
  }, [user, verticalSelection]);

  const finishOnboarding = useCallback(() => {
    setHasFinished(true);
    void UserStateEvents.onOnboardingFinished.emit();
  }, []);

  const onboardingState = onboardingStateOf(user, hasFinished);
  return useMemo(
    () => ({
      onboardingState,
      // Only counts as done when onboarding ends, so a user who goes back before that sees the step again.
      completedOnboardingSteps: {
        verticalSelection,
        appearanceSelection: onboardingState === OnboardingState.Complete,
      },
      finishOnboarding,
    }),
    [onboardingState, verticalSelection, finishOnboarding],
  );
}
