import { prefetchLinks } from '@/modules/links/shared/loading/loadLinks';
import { preloadHomeTabs } from '@/navigation/homeTabs/screens';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { hasChosenCategory } from '@/services/user/onboardingSteps';
import { prefetchUser } from '@/services/user/prefetchUser';

/**
 * Requests the code and data of a signed-in user's first screen while the rest of the app still starts. Failures are
 * left to the screens: they request whatever is missing, and show and report their own errors.
 */
export async function prefetchFirstScreen(): Promise<void> {
  if (!Authentication.isAuthenticated()) return;
  preloadHomeTabs();
  const user = await prefetchUser();
  // A user who goes to onboarding has no links yet, and maybe no account to ask about.
  if (hasChosenCategory(user)) await prefetchLinks(ApolloClientInstance);
}
