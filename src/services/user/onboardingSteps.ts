import type { User } from '@/core/user/User';

export const OnboardingState = { Unknown: 0, Incomplete: 1, Complete: 2 } as const;
export type OnboardingState = (typeof OnboardingState)[keyof typeof OnboardingState];

/** The category step creates the account. */
export const hasChosenCategory = (user: User | null): boolean => Boolean(user?.selectedAccount);

export function onboardingStateOf(user: User | null, hasFinished: boolean): OnboardingState {
  if (!user) return OnboardingState.Unknown;
  return hasChosenCategory(user) && hasFinished ? OnboardingState.Complete : OnboardingState.Incomplete;
}
