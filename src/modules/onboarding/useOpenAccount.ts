import { useApolloClient } from '@apollo/client/react';
import { CreateAccountDocument } from '@/api/generated/operations';
import type { User } from '@/core/user/User';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { useOnboardingContext } from '@/services/user/OnboardingContext';
import { useUserContext } from '@/services/user/UserContext';

/** The service requires a category to create an account. */
const generalCategory = { verticals: ['other', ''], verticalsVersion: 2, verticalsOther: '' };

/** Creates the signed-in user's first account and finishes onboarding. Never rejects: a failure shows a toast. */
export function useOpenAccount(): () => Promise<void> {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { reFetchUser } = useUserContext();
  const { finishOnboarding } = useOnboardingContext();

  async function fetchUser(): Promise<User> {
    const user = (await reFetchUser()).data?.currentUser;
    if (!user) throw new Error('The response has no current user');
    return user;
  }

  async function createAccount({ email, username }: User): Promise<User> {
    const account = { email: email ?? '', username: username ?? '', ...generalCategory };
    await client.mutate({ mutation: CreateAccountDocument, variables: { account } });
    return fetchUser();
  }

  return async () => {
    try {
      // An earlier attempt may have succeeded even though its response was lost.
      const user = await fetchUser();
      void UserStateEvents.onAccountCreated.emit(user.selectedAccount ? user : await createAccount(user));
      finishOnboarding();
    } catch {
      Toast.show({
        type: 'error',
        title: t('onboarding:error.accountCreationFailedTitle'),
        message: t('onboarding:error.accountCreationFailedMessage'),
      });
    }
  };
}
