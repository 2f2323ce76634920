import { preloadHomeTabs } from '@/navigation/homeTabs/screens';
import { Authentication } from '@/services/authentication/Authentication';
import { prefetchUser } from '@/services/user/prefetchUser';

/**
 * Requests the code and data of a signed-in user's first screen while the rest of the app still starts. Failures are
 * left to the screens: they request whatever is missing, and show and report their own errors.
 */
export async function prefetchFirstScreen(): Promise<void> {
  if (!Authentication.isAuthenticated()) return;
  preloadHomeTabs();
  await Promise.allSettled([prefetchUser()]);
}
