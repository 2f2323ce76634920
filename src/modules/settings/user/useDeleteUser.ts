import { DeleteUserDocument } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { Authentication } from '@/services/authentication/Authentication';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { userQueue } from '@/services/user/userQueue';

/**
 * Deletes the user and logs out. If the response is lost, the queue reads the user again: one who no longer exists is
 * logged out by that.
 */
export function useDeleteUser() {
  const saveChange = useSaveChange();

  async function deleteUser(uuid: string): Promise<void> {
    const { data } = await saveChange({
      mutation: DeleteUserDocument,
      variables: { uuid },
      queue: userQueue,
      isSaved: (response) => response.deleteUser?.success === true,
      onFailed(error) {
        CrashReporting.captureError(error);
        defaultErrorHandler();
      },
    });
    if (data) await Authentication.logout();
  }

  return { deleteUser };
}
