import { sessionEnded } from '@/core/session/events';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import type { User } from '@/core/user/User';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { prefetchLinks } from '@/modules/links/shared/loading/loadLinks';
import { SignInView } from '@/navigation/signIn/screens';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { prefetchUser } from '@/services/user/prefetchUser';

/**
 * Requests the first screen's data, or the sign-in screen's code, while the rest of the app still starts. Failures are
 * left to the screens: they request whatever is missing, and show and report their own errors.
 */
export async function prefetchFirstScreen(): Promise<void> {
  if (!Authentication.isAuthenticated()) return SignInView.preload().catch(() => undefined);
  const user = prefetchUser();

  // A user who goes to onboarding has no account to ask about. Unless the device knows better, wait to see who it is.
  if ((await isKnownToHaveAccount()) || (await user)?.selectedAccount) await prefetchLinks(ApolloClientInstance);
}

/** Stores whether the signed-in user has an account, which saves the next start a round trip. */
export function trackWhetherUserHasAccount(): void {
  UserStateEvents.onUserSignedIn.register(updateHint);
  UserStateEvents.onOnboardingFinished.register(setHint);
  sessionEnded.register(clearHint);
}

const key = AsyncStorageKeys.UserHasAccount;
const isKnownToHaveAccount = async () => (await AsyncStorage.getItem(key, 'false')) === 'true';
const setHint = () => AsyncStorage.setItem(key, 'true');
const clearHint = () => AsyncStorage.removeItem(key);
const updateHint = (user: User) => (user.selectedAccount ? setHint() : clearHint());
