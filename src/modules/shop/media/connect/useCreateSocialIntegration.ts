import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import type { SocialIntegrationType } from '@/api/generated/enumerations';
import { CreateSocialIntegrationDocument } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { cachedAccount, socialIntegrationQueue } from '../../shared/socialIntegrationQueue';

/** Connects the account that the code stands for. Resolves once the connected accounts have been read again, or can't be. */
export function useCreateSocialIntegration() {
  const { t } = useTranslation();
  const logger = useLogger();
  const { cache } = useApolloClient();
  const saveChange = useSaveChange();
  return useCallback(
    async (code: string, type: SocialIntegrationType): Promise<void> => {
      let before: readonly string[] = [];
      const { refetched } = await saveChange({
        queue: socialIntegrationQueue,
        refetchOnSuccess: true,
        mutation: CreateSocialIntegrationDocument,
        variables: { createSocialIntegrationInput: { code, type } },
        onSend: () => (before = connectedIn(cache, type)),
        recoverResponse: (current) =>
          connectedIn(current, type).some((account) => !before.includes(account))
            ? { createSocialIntegration: true }
            : undefined,
        onSaved: () => Toast.show({ type: 'success', message: t('Shop:addNewContent.connected'), timeToDismiss: 3000 }),
        onFailed(error) {
          logger.error('CreateSocialIntegration', error);
          defaultErrorHandler();
        },
      });
      // The cached list lacks the new account. Without it, the screens that show it load it again, or say that they can't.
      if ((await refetched) === false) forgetAccounts(cache);
    },
    [cache, logger, saveChange, t],
  );
}

/** With its status: an expired account can be connected again. */
const connectedIn = (cache: ApolloCache, type: SocialIntegrationType): string[] =>
  (cachedAccount(cache)?.socialIntegrations ?? []).flatMap((account) =>
    account?.type === type ? `${account.id} ${account.status}` : [],
  );

const forgetAccounts = (cache: ApolloCache): boolean =>
  cache.evict({ id: `Account:${cachedAccount(cache)?.id}`, fieldName: 'socialIntegrations' });
