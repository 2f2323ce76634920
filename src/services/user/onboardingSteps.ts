/*
 * Derives how far onboarding has come from the user's record and a flag, and keeps no state
 * itself.
 */
import { hasAccount, type User } from '@/core/user/User';

export const OnboardingState = { Unknown: 0, Incomplete: 1, Complete: 2 } as const;
export type OnboardingState = (typeof OnboardingState)[keyof typeof OnboardingState];

export function onboardingStateOf(user: User | null, hasFinished: boolean): OnboardingState {
  if (!user) return OnboardingState.Unknown;
  // Having finished isn't enough: without an account the state stays `Incomplete`.
  return hasAccount(user) && hasFinished ? OnboardingState.Complete : OnboardingState.Incomplete;
}
