import { useApolloClient } from '@apollo/client/react';
import { CreateAccountDocument } from '@/api/generated/operations';
import type { User } from '@/core/user/User';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { useOnboardingContext } from '@/services/user/OnboardingContext';
import { useUserContext } from '@/services/user/UserContext';

/** The service opens no account without a category. */
const generalCategory = { verticals: ['other', ''], verticalsVersion: 2, verticalsOther: '' };

/** Opens the signed-in user's first account and ends the onboarding. Never rejects: a failure is shown. */
export function useOpenAccount(): () => Promise<void> {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { reFetchUser } = useUserContext();
  const { finishOnboarding } = useOnboardingContext();

  async function readUser(): Promise<User> {
    const user = (await reFetchUser()).data?.currentUser;
    if (!user) throw new Error('The service knows no user');
    return user;
  }

  async function createAccount({ email, username }: User): Promise<User> {
    const account = { email: email ?? '', username: username ?? '', ...generalCategory };
    await client.mutate({ mutation: CreateAccountDocument, variables: { account } });
    return readUser();
  }

  return async () => {
    try {
      // An earlier attempt may have got through, and only its answer was lost.
      const user = await readUser();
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
