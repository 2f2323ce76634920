/*
 * Confirms an e-mail address with the parameters of a link, and tells the user the outcome in a
 * toast. `VerifyEmailAction` runs `verify` under a loading overlay and turns whatever it throws
 * into a captured error and the error toast. `verify` sends the mutation through `userQueue`; if
 * no data comes back, it asks the server whether the address is verified already. One query serves
 * both the refetch after the mutation and that check.
 */
import { GetIsEmailVerifiedDocument, VerifyEmailDocument } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { UserStore } from '@/core/user/UserStore';
import { i18nInstance } from '@/i18n/language';
import { Toast, withLoadingOverlay } from '@/modules/common';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { fetchQuery, type Refetch } from '@/services/graphql/refetch';
import { saveChange } from '@/services/graphql/saveChange';
import { userQueue } from '@/services/user/userQueue';

type LinkParameters = Readonly<Record<string, string>>;

/** Handles the link in the verification e-mail. */
export async function VerifyEmailAction(parameters: LinkParameters): Promise<void> {
  try {
    await withLoadingOverlay(() => verify(parameters), i18nInstance.t('Deeplinking:actions.verifyEmail.loadingText'));
    Toast.show({
      type: 'success',
      title: i18nInstance.t('Deeplinking:actions.verifyEmail.successToast.title'),
      message: i18nInstance.t('Deeplinking:actions.verifyEmail.successToast.message'),
    });
  } catch (error) {
    CrashReporting.captureError(error);
    Toast.show({
      type: 'error',
      title: i18nInstance.t('Deeplinking:actions.verifyEmail.errorToast.title'),
      message: i18nInstance.t('Deeplinking:actions.verifyEmail.errorToast.message'),
    });
  }
}

async function verify({ assertion, username }: LinkParameters): Promise<void> {
  if (!assertion) throw new Error('Invalid or missing assertion param');
  if (!username) throw new Error('Invalid or missing username param');
  const { data, error, refetched } = await saveChange(ApolloClientInstance, {
    mutation: VerifyEmailDocument,
    variables: { assertion, username },
    queue: userQueue,
    // A reply can come without an error and still say no: only `success: true` counts, so a null
    // `verifyEmail` is a failure too.
    isSaved: ({ verifyEmail }) => verifyEmail?.success === true,
    refetch: refetchVerification,
    refetchOnSuccess: true,
    onFailed: () => undefined, // reported by the caller
  });
  // The address is verified even if the user can't be read again.
  await refetched;
  // A link works once. Followed again, it is refused although it has done its work.
  if (!data && !(await isVerified(username))) throw new Error('Email verification failed', { cause: error });
}

async function isVerified(username: string): Promise<boolean> {
  const { cache } = ApolloClientInstance;
  await userQueue.read((signal) => refetchVerification(ApolloClientInstance, signal));
  // The query is about the signed-in user, but the link names its own. If a link for `ines` is
  // opened while `ben` is signed in, his verified address must not make her link look successful.
  return (
    UserStore.getState().user?.username === username &&
    cache.readQuery(verificationRequest)?.currentUser?.isEmailVerified === true
  );
}

const verificationRequest = { query: GetIsEmailVerifiedDocument, variables: {} };

const refetchVerification: Refetch = async (client, signal) => {
  const data = await fetchQuery(client, verificationRequest, signal);
  // `isVerified` looks in the cache and gets no return value from here, so the fresh answer has to
  // be written there.
  client.writeQuery({ ...verificationRequest, data });
};
