import { useGetCommerceIntegrationsQuery } from '@/api/generated/operations';
import { useLoadState } from '@/modules/common';

/** The account's integrations. They are connected on the web, so the cached list is refreshed each time. */
export function useCommerceIntegrations() {
  const query = useGetCommerceIntegrationsQuery({ fetchPolicy: 'cache-and-network' });
  const { hasFailed, onRetry } = useLoadState(query);
  return { serviceIntegrations: query.data && (query.data.getIntegrations ?? NONE), hasFailed, onRetry };
}

const NONE: never[] = [];
