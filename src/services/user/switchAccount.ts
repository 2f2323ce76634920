import type { ApolloClient } from '@apollo/client';
import { SwitchAccountDocument } from '@/api/generated/operations';
import { Dialog } from '@/core/handles/dialog';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { UserStore } from '@/core/user/UserStore';
import { i18nInstance } from '@/i18n/language';
import { Authentication } from '../authentication/Authentication';
import { SessionOver } from '../graphql/chain';
import { runBetweenWrites } from '../graphql/queue';
import { fetchQuery } from '../graphql/refetch';
import { isOutcomeUnknown } from '../graphql/saveChange';
import { userRequest } from './refetchUser';

/** Enough for a request that hangs to time out, and for the refetch that follows. */
const PATIENCE_MS = 40_000;

const selectedAccountId = () => UserStore.getState().user?.selectedAccount?.id;

/**
 * Selects another account of the user, and resolves once the app has followed. Rejects if the account stays the same,
 * or with `SessionOver` if the user has logged out instead.
 *
 * Most operations apply to whichever account the service has selected. So all pending changes are saved first, and none
 * is sent until the user's record has said which account that is now.
 */
export const switchAccount = (client: ApolloClient, id: number): Promise<void> =>
  runBetweenWrites(async () => {
    const previousId = selectedAccountId();
    const error = await select(client, id);
    if (error && !isOutcomeUnknown(error)) throw error;

    const isFollowed = () => selectedAccountId() !== previousId;
    await untilLoaded(async () => {
      await loadUser(client);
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

async function loadUser(client: ApolloClient): Promise<void> {
  const data = await fetchQuery(client, userRequest, new AbortController().signal);
  // In this order, because a change of account empties the cache.
  if (data.currentUser) UserStore.getState().setUser(data.currentUser);
  client.writeQuery({ ...userRequest, data });
}

/** Repeats a failed task as often as the user wants to. The only other way out is to log out. */
async function untilLoaded(load: () => Promise<void>): Promise<void> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!Authentication.isAuthenticated()) throw new SessionOver();
      CrashReporting.captureError(error);
      if ((await askWhatNext()) === 'tryAgain') continue;
      await logOut();
      throw new SessionOver();
    }
  }
}

/** Doesn't wait for Android's browser step, which follows the end of the session. */
const logOut = (): Promise<void> =>
  new Promise((resolve) => {
    const unsubscribe = Authentication.onAuthStateChange(() => {
      unsubscribe();
      resolve();
    });
    void Authentication.logout();
  });

const askWhatNext = (): Promise<'tryAgain' | 'logOut'> =>
  new Promise((resolve) =>
    Dialog.show({
      title: i18nInstance.t('LinksList:error.title'),
      message: i18nInstance.t('Analytics:chart.error.tryAgain'),
      buttons: [
        { text: i18nInstance.t('Global:logout'), style: 'destructive', onPress: () => resolve('logOut') },
        { text: i18nInstance.t('LinksList:error.buttonText'), onPress: () => resolve('tryAgain') },
      ],
    }),
  );
