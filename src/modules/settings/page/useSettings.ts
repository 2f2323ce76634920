import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GetSettingsDocument, UpdateAccountDocument, useGetSettingsQuery } from '@/api/generated/operations';
import type { UpdateAccountMutation, UpdateAccountMutationVariables } from '@/api/generated/types';
import { useLogger } from '@/core/monitoring/Logger';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import { useLoadState } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';
import type { Change, SavedChange } from '@/services/graphql/saveChange';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import {
  areFieldsStored,
  carriesOthers,
  changeSettings,
  withStoredFields,
  type SettingsFields,
} from './settingsFields';

/** Orders the reads and writes of the page settings, so that no late response replaces a newer value. */
export const settingsQueue = createQueue({ refetch: refetchQuery({ query: GetSettingsDocument, variables: {} }) });

type Options = Pick<Change<UpdateAccountMutation, UpdateAccountMutationVariables>, 'onSaved' | 'onFailed'> & {
  /** The pixel's access token. The service keeps it, and never returns it. */
  pixelToken?: string;
};

/** The one way to read and change the selected account's page settings. */
export function useSettings() {
  const client = useApolloClient();
  const logger = useLogger();
  const saveChange = useSaveChange();
  const { data, error, refetch } = useGetSettingsQuery();
  const settings = data?.settings?.selectedAccount;
  const accountId = settings?.id;

  useLoggedError('useGetSettingsQuery', error);
  useRereadOnReturn(settingsQueue, Boolean(settings));

  const refetchSettings = useCallback(() => settingsQueue.refresh(client), [client]);

  /** Saves the fields, at once and in turn. Never rejects, and reports a failure by itself unless `onFailed` does. */
  const mutateAccount = useCallback(
    async (
      fields: SettingsFields,
      { pixelToken, onSaved, onFailed = defaultErrorHandler }: Options = {},
    ): Promise<SavedChange<UpdateAccountMutation>> => {
      // Forms wait for the settings, so there is an account.
      if (accountId === undefined) return {};
      const variablesFor = (account: SettingsFields) => ({
        accountId,
        input: { account, facebook_pixel_token: pixelToken },
      });
      return saveChange({
        mutation: UpdateAccountDocument,
        variables: carriesOthers(fields)
          ? () => variablesFor(withStoredFields(client.cache, fields))
          : variablesFor(fields),
        // The cache would file the response under the variables, which can hold the token.
        fetchPolicy: 'no-cache',
        queue: settingsQueue,
        refetchOnSuccess: true,
        optimisticUpdate: (cache) => changeSettings(cache, fields),
        // The settings don't tell whether the token has arrived.
        recoverResponse: (cache) =>
          pixelToken === undefined && areFieldsStored(cache, fields) ? { updateAccount: null } : undefined,
        onSaved(response) {
          markPageChanged();
          onSaved?.(response);
        },
        onFailed(failure) {
          logger.error('useUpdateAccountMutation', failure);
          onFailed(failure);
        },
      });
    },
    [accountId, client, logger, saveChange],
  );

  return {
    /** Undefined until they have loaded. */
    settings: settings ?? undefined,
    load: useLoadState({ data: settings, error, refetch }, refetchSettings),
    refetchSettings,
    mutateAccount,
  };
}
