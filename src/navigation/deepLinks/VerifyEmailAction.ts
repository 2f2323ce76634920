import { GetIsEmailVerifiedDocument, VerifyEmailDocument } from '@/api/generated/operations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { i18nInstance } from '@/i18n/language';
import { LoadingOverlayStore, Toast } from '@/modules/common';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';

/** Handles the link in the verification e-mail. */
export async function VerifyEmailAction(parameters: Readonly<Record<string, string>>): Promise<void> {
  const { displayLoading, hideLoading } = LoadingOverlayStore.getState();
  displayLoading(i18nInstance.t('Deeplinking:actions.verifyEmail.loadingText'));
  try {
    await verify(parameters);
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
  } finally {
    hideLoading();
  }
}

async function verify({ assertion, username }: Readonly<Record<string, string>>): Promise<void> {
  if (!assertion) throw new Error('Invalid or missing assertion param');
  if (!username) throw new Error('Invalid or missing username param');
  const { data } = await ApolloClientInstance.mutate({
    mutation: VerifyEmailDocument,
    variables: { assertion, username },
    refetchQueries: [{ query: GetIsEmailVerifiedDocument }],
    awaitRefetchQueries: true,
  }).catch((cause: unknown) => {
    throw new Error('VerifyEmailMutation failed', { cause });
  });
  if (data?.verifyEmail?.success !== true) throw new Error('Email verification failed');
}
