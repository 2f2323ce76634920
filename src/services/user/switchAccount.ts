import type { ApolloClient } from '@apollo/client';
import { SwitchAccountDocument } from '@/api/generated/operations';
import { Failure } from '@/core/errors/Failure';
import { Dialog } from '@/core/handles/dialog';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { selectedAccountId } from '@/core/user/selectedAccount';
import { i18nInstance } from '@/i18n/language';
import { readNetworkState } from '@/platform/networkState';
import { Authentication } from '../authentication/Authentication';
import { SessionOver } from '../graphql/chain';
import { runBetweenWrites } from '../graphql/queue';
import { isOutcomeUnknown } from '../graphql/saveChange';
import { refetchUser } from './refetchUser';

/** Enough for a request that hangs to time out, and for the refetch that follows. */
const PATIENCE_MS = 40_000;

/**
 * Selects another account of the user, and resolves once the app has followed. Rejects if the account stays the same, or
 * if the user is signed out instead.
 *
 * Most operations apply to whichever account the service has selected. So all pending changes are saved first, and none
 * is sent until the user's record has said which account that is now.
 */
export const switchAccount = (client: ApolloClient, id: number): Promise<void> =>
  runBetweenWrites(async () => {
    const previousId = selectedAccountId();
    const isFollowed = () => selectedAccountId() !== previousId;
    // Meanwhile the session may have ended, or the account been selected on the web.
    if (!Authentication.isAuthenticated()) throw new SessionOver();
    if (previousId === id) return;
    // Once the request is out, a user without a connection could neither go on nor back.
    if ((await readNetworkState()).isConnected === false) throw new Failure('offline', 'No connection');

    const error = await select(client, id);
    if (error && !isOutcomeUnknown(error)) throw error;
    await untilDone(async () => {
      await refetchUser(client, new AbortController().signal);
      // An accepted switch can reach the record a moment later.
      if (!error && !isFollowed()) throw new Error("The user's record doesn't show the new account yet");
    });
    if (!isFollowed()) throw error;
  }, PATIENCE_MS);

/** Resolves to the error, if there was one. */
const select = (client: ApolloClient, id: number): Promise<unknown> =>
  client.mutate({ mutation: SwitchAccountDocument, variables: { id }, fetchPolicy: 'no-cache' }).then(
    () => undefined,
    (error: unknown) => error,
  );

/** Repeats a failed task as often as the user wants to. The only other way out is to log out. */
async function untilDone(task: () => Promise<void>): Promise<void> {
  for (;;) {
    try {
      return await task();
    } catch (error) {
      if (Authentication.isAuthenticated()) {
        CrashReporting.captureError(error);
        await askToTryAgain();
      }
      if (!Authentication.isAuthenticated()) throw error;
    }
  }
}

/** Also resolves when the session ends, by the user's choice or not: that closes the dialog. */
const askToTryAgain = (): Promise<void> =>
  new Promise((resolve) => {
    const unsubscribe = Authentication.onAuthStateChange((isAuthenticated) => isAuthenticated || finish());
    const finish = () => {
      unsubscribe();
      resolve();
    };
    Dialog.show({
      title: i18nInstance.t('Global:error.title'),
      message: i18nInstance.t('Global:error.checkConnection'),
      buttons: [
        { text: i18nInstance.t('Global:logout'), style: 'destructive', onPress: () => void Authentication.logout() },
        { text: i18nInstance.t('Global:tryAgain'), onPress: finish },
      ],
    });
  });
