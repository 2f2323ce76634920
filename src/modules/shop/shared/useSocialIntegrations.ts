import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect } from 'react';
import { useGetSocialIntegrationsQuery } from '@/api/generated/operations';
import type { GetSocialIntegrationsQuery } from '@/api/generated/types';
import { useLogger } from '@/core/monitoring/Logger';
import { useLoadState } from '@/modules/common';
import { socialIntegrationQueue, socialIntegrationVariables } from './socialIntegrationQueue';

type Account = NonNullable<NonNullable<GetSocialIntegrationsQuery['currentUser']>['selectedAccount']>;
export type SocialIntegration = NonNullable<NonNullable<Account['socialIntegrations']>[number]>;

/** The social accounts that the selected account is connected to. All callers share one response. */
export function useSocialIntegrations() {
  const client = useApolloClient();
  const logger = useLogger();
  const { data, error, refetch } = useGetSocialIntegrationsQuery({
    variables: socialIntegrationVariables,
    errorPolicy: 'all',
  });
  const account = data?.currentUser?.selectedAccount;

  useEffect(() => {
    if (error) logger.error('useSocialIntegrations', error);
  }, [error, logger]);

  const refresh = useCallback(() => socialIntegrationQueue.refresh(client), [client]);
  const { isLoading, hasFailed, onRetry } = useLoadState({ data: account, error, refetch });
  return {
    /** Empty until they have loaded. */
    socialIntegrations: account?.socialIntegrations ?? none,
    loading: isLoading,
    /** Nothing has loaded. `retry` tries again. */
    hasFailed,
    retry: onRetry,
    /** Reads them again while they show. Rejects if it fails. */
    refetch: refresh,
  };
}

const none: readonly SocialIntegration[] = [];
