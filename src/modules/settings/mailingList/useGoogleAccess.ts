/*
 * Connects one mailing list integration to Google Sheets and disconnects it. Signing in yields a
 * code, which a mutation passes to the service; signing out first saves cleared storage settings
 * and then has the token deleted. Both send their mutation through mailingListQueue, so they take
 * their turn among the other changes to the mailing lists.
 */
import { DeleteGoogleAuthTokenDocument, SetGoogleAuthTokenDocument } from '@/api/generated/operations';
import { Environment } from '@/core/settings/Environment';
import { googleSignIn } from '@/platform/googleSignIn';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { changeIntegration, contextOf, findIntegration, type Integration } from './integrationRecord';
import { reportOutcome } from './reportOutcome';
import { useIntegrationChanges } from './useIntegrationChanges';
import { mailingListQueue } from './useMailingListIntegrations';

/**
 * The one scope asked for at sign-in. It covers reading and writing spreadsheets.
 */
const SHEETS_SCOPE = 'https://www.googleapis.com/auth/spreadsheets';

/** Lets the service into the user's Google Sheets, and out again. */
export function useGoogleAccess(integration: Integration) {
  const saveChange = useSaveChange();
  const { saveStorage, isStorageChosen } = useIntegrationChanges();
  const integrationId = integration.id;

  async function authorise(): Promise<void> {
    // Has to start before the sign-in opens, because the account can change while the user is busy
    // there.
    const isAccountLeft = watchAccount();
    const result = await googleSignIn.requestCode({
      webClientId: Environment.GOOGLE_SIGN_IN_WEB_CLIENT_ID,
      iosClientId: Environment.GOOGLE_SIGN_IN_IOS_CLIENT_ID,
      scopes: [SHEETS_SCOPE],
    });
    // A code that comes back after a change of account or storage is dropped silently, as is a
    // cancelled sign-in. Saved anyway, it would belong to an integration the user has moved away
    // from.
    if (result.status === 'cancelled' || isAccountLeft() || !isStorageChosen(integration, 'GOOGLE_SHEETS')) return;
    if (result.status !== 'granted') return defaultErrorHandler();
    await saveChange({
      mutation: SetGoogleAuthTokenDocument,
      variables: { integrationId, token: result.code },
      queue: mailingListQueue,
      // A missing payload or flag counts as not saved.
      isSaved: ({ setGoogleAuthToken }) => setGoogleAuthToken?.hasSetToken ?? false,
      // Any text will do until the refetch: the app only looks whether there is a token.
      update: changeIntegration(integrationId, { context: { accessToken: 'granted' } }),
      refetchOnSuccess: true,
      // Judges by the stored integration whether the token has arrived: with an access token there
      // it returns a result, otherwise undefined.
      recoverResponse(cache) {
        const stored = findIntegration(cache, integrationId);
        return stored && contextOf(stored).accessToken ? { setGoogleAuthToken: null } : undefined;
      },
      ...reportOutcome,
    });
  }

  async function signOut(): Promise<void> {
    // saveStorage is called while these options are built, so the cleared settings are on their
    // way before the deletion, which depends on them.
    await saveChange({
      dependsOn: saveStorage(integration, 'GOOGLE_SHEETS', { accessToken: '', storageKey: '' }),
      mutation: DeleteGoogleAuthTokenDocument,
      variables: { integrationId },
      queue: mailingListQueue,
      isSaved: ({ deleteGoogleAuthToken }) => deleteGoogleAuthToken?.hasDeletedToken ?? false,
      ...reportOutcome,
    });
  }

  return { authorise, signOut };
}
