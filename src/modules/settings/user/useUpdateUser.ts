/*
 * Returns a function that sends one changed value of the user, shows it in the cache at once and
 * reports the outcome. `withInput` serves twice: it builds the optimistic user, and after a lost
 * response it tells whether the change was stored.
 */
import { UpdateUserDocument } from '@/api/generated/operations';
import type { User } from '@/core/user/User';
import { useTranslation } from '@/i18n/useTranslation';
import { isSame, Toast, withReason, type SaveResult } from '@/modules/common';
import { NothingSaved } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { userRequest } from '@/services/user/refetchUser';
import { userQueue } from '@/services/user/userQueue';

/** The service takes one of them at a time. */
type Input = { name?: string; email?: string };

/**
 * A value that is left out stays as it is: `{ name: 'Maya O.' }` replaces `realName` and keeps the
 * e-mail address.
 */
const withInput = (user: User, { name, email }: Input): User => ({
  ...user,
  realName: name ?? user.realName,
  email: email ?? user.email,
});

/** Saves the user's name or e-mail address, for a `useTextField` that shows why the service refuses it. */
export function useUpdateUser() {
  const { t } = useTranslation();
  const saveChange = useSaveChange();

  return async (input: Input): Promise<SaveResult<{ text: string }>> => {
    const result = await saveChange({
      mutation: UpdateUserDocument,
      variables: { input },
      queue: userQueue,
      isSaved: ({ updateUser }) => updateUser?.success === true,
      refetchOnSuccess: true,
      // With no user in the cache the updater returns undefined, and Apollo then writes nothing.
      optimisticUpdate: (cache) => {
        cache.updateQuery(userRequest, (response) =>
          response?.currentUser ? { currentUser: withInput(response.currentUser, input) } : undefined,
        );
      },
      // If applying the input again changes nothing, the user already holds it, and a successful
      // response is made up in place of the lost one. Otherwise the change remains failed.
      recoverResponse(cache) {
        const user = cache.readQuery(userRequest)?.currentUser;
        const isStored = user && isSame(user, withInput(user, input));
        return isStored ? { updateUser: { __typename: 'UpdateUserResult' as const, success: true } } : undefined;
      },
      onSaved: () => Toast.show({ type: 'success', message: t('MyInformationScreen:updateSuccess') }),
      onFailed(error) {
        if (error instanceof NothingSaved) Toast.show({ type: 'error', message: t('MyInformationScreen:updateError') });
      },
    });
    // A `NothingSaved` error was told by the toast above and passes unchanged. Others gain a
    // reason that the field can show.
    return result.error instanceof NothingSaved ? result : withReason(result, t('MyInformationScreen:updateError'));
  };
}
