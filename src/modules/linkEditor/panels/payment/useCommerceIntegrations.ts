/*
 * Reads the account's commerce integrations and returns them with their load state, while one
 * queue for the whole module refetches the same query.
 */
import { GetCommerceIntegrationsDocument, useGetCommerceIntegrationsQuery } from '@/api/generated/operations';
import { useLoadState } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';

const integrationQueue = createQueue({
  refetch: refetchQuery({ query: GetCommerceIntegrationsDocument, variables: {} }),
});

/** The account's integrations. They are connected on the web, so the cached list is refreshed each time. */
export function useCommerceIntegrations() {
  const query = useGetCommerceIntegrationsQuery({ fetchPolicy: 'cache-and-network' });
  const { hasFailed, onRetry } = useLoadState(query);
  useRereadOnReturn(integrationQueue, query.data !== undefined);
  // Undefined means not loaded yet; a null list becomes the shared empty array, whose stable
  // identity keeps memos that depend on it from running again.
  return { serviceIntegrations: query.data && (query.data.getIntegrations ?? NONE), hasFailed, onRetry };
}

const NONE: never[] = [];
