import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useMemo } from 'react';
import { useGetSocialIntegrationsQuery } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useLoadState } from '@/modules/common';
import { socialIntegrationQueue, socialIntegrationVariables } from './socialIntegrationQueue';

/** The social accounts that the selected account is connected to. All callers share one response. */
export function useSocialIntegrations({ skip = false } = {}) {
  const client = useApolloClient();
  const logger = useLogger();
  const { data, error, refetch } = useGetSocialIntegrationsQuery({
    variables: socialIntegrationVariables,
    errorPolicy: 'all',
    skip,
  });
  const account = data?.currentUser?.selectedAccount;

  useEffect(() => {
    if (error) logger.error('useSocialIntegrations', error);
  }, [error, logger]);

  const refresh = useCallback(() => socialIntegrationQueue.refresh(client), [client]);
  const socialIntegrations = useMemo(
    () => account?.socialIntegrations?.filter((integration) => integration !== null) ?? [],
    [account],
  );
  const { isLoading, hasFailed, onRetry } = useLoadState({ data: account, error, refetch });
  return {
    /** Empty until they have loaded. */
    socialIntegrations,
    loading: isLoading,
    /** Nothing has loaded. `retry` tries again. */
    hasFailed,
    retry: onRetry,
    /** Reads them again while they show. Rejects if it fails. */
    refetch: refresh,
  };
}
