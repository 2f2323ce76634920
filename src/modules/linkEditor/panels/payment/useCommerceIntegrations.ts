import { useGetCommerceIntegrationsQuery } from '@/api/generated/operations';
import { useWaiting } from '@/modules/common';

/** The account's integrations. They are connected on the web, so the cached list is refreshed each time. */
export function useCommerceIntegrations() {
  const { data, error, refetch } = useGetCommerceIntegrationsQuery({ fetchPolicy: 'cache-and-network' });
  const { isWaiting, run: retry } = useWaiting(refetch);
  return {
    serviceIntegrations: data && (data.getIntegrations ?? NONE),
    hasFailed: !data && Boolean(error) && !isWaiting,
    retry,
  };
}

const NONE: never[] = [];
