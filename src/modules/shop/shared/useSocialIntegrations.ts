import { useMemo } from 'react';
import { useGetSocialIntegrationsQuery } from '@/api/generated/operations';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useLoadState } from '@/modules/common';
import { socialIntegrationVariables } from './socialIntegrationQueue';

/**
 * The social accounts that the selected account is connected to. All callers share one response; to read it again, call
 * `socialIntegrationQueue.refresh`.
 */
export function useSocialIntegrations({ skip = false } = {}) {
  const { data, error, refetch } = useGetSocialIntegrationsQuery({
    variables: socialIntegrationVariables,
    errorPolicy: 'all',
    skip,
  });
  const account = data?.currentUser?.selectedAccount;

  useLoggedError('useSocialIntegrations', error);

  const socialIntegrations = useMemo(
    () => account?.socialIntegrations?.filter((integration) => integration !== null) ?? [],
    [account],
  );
  // The service can return the account without the list.
  const loaded = error ? account?.socialIntegrations : account;
  const { isLoading, hasFailed, onRetry } = useLoadState({ data: loaded, error, refetch });
  return {
    /** Empty until they have loaded. */
    socialIntegrations,
    isLoading,
    /** Nothing has loaded. `retry` tries again. */
    hasFailed,
    retry: onRetry,
  };
}
