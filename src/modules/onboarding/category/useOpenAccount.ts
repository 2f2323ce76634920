/*
 * Supplies a function that makes sure the user has an account and then announces it through
 * `onAccountCreated`. It fetches the user first and creates an account only if there is none;
 * after the mutation it fetches again, so the event carries a user with a selected account in both
 * cases.
 */
import { useApolloClient } from '@apollo/client/react';
import { CreateAccountDocument } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import type { User } from '@/core/user/User';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { useUserContext } from '@/services/user/UserContext';

type Choice = { vertical: string; subVertical: string };

/** Creates the user's first account. Resolves to whether there is one, and never rejects: a failure shows a toast. */
export function useOpenAccount(): (choice: Choice) => Promise<boolean> {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { reFetchUser } = useUserContext();

  async function fetchUser(): Promise<User> {
    const user = (await reFetchUser()).data?.currentUser;
    if (!user) throw new Error('The response has no current user');
    return user;
  }

  // Missing names become empty strings: a user who signed up by phone is sent with `email: ''`. An
  // unchosen sub-category likewise stays in the array as `''`.
  async function createAccount({ email, username }: User, { vertical, subVertical }: Choice): Promise<User> {
    const account = {
      email: email ?? '',
      username: username ?? '',
      verticals: [vertical, subVertical],
      verticalsVersion: 2,
      verticalsOther: '',
    };
    await client.mutate({ mutation: CreateAccountDocument, variables: { account } });
    const owner = await fetchUser();
    // Without this check the caller would move on to a step for an account that isn't there.
    if (!owner.selectedAccount) throw new Error('The user has no account after its creation');
    return owner;
  }

  return async (choice) => {
    // Has to come before the first `await`, so that a log-out during any of the requests is
    // noticed.
    const hasAccountChanged = watchAccount();
    try {
      // An earlier attempt may have succeeded even though its response was lost.
      const user = await fetchUser();
      // The creation is awaited before `emit` is called, so its failure lands in the `catch` and
      // no event is sent.
      void UserStateEvents.onAccountCreated.emit(user.selectedAccount ? user : await createAccount(user, choice));
      return true;
    } catch (error) {
      // The user has logged out meanwhile, and perhaps returned.
      if (hasAccountChanged()) return false;
      CrashReporting.captureError(error);
      Toast.show({
        type: 'error',
        title: t('onboarding:error.accountCreationFailedTitle'),
        message: t('onboarding:error.accountCreationFailedMessage'),
        timeToDismiss: 3000,
      });
      return false;
    }
  };
}
