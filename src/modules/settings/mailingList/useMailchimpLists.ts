/*
 * Reads the lists for an API key and turns the outcome into loading, failed and loaded states. The
 * effect loads on mount and again whenever the key, the client or the integration changes, and
 * retry runs the same function. The answer is stored along with its key, and the returned flags
 * are derived from that pair.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useState } from 'react';
import { GetMailChimpListsDocument } from '@/api/generated/operations';
import type { GetMailChimpListsQuery } from '@/api/generated/types';
import { fetchQuery } from '@/services/graphql/refetch';
import { isOutcomeUnknown } from '@/services/graphql/saveChange';
import { mailingListQueue } from './useMailingListIntegrations';

type Lists = GetMailChimpListsQuery['getMailChimpLists'];

/** The lists that an API key gives access to, none if it isn't valid. They are read once the key has been saved. */
export function useMailchimpLists(integrationId: string, apiKey: string) {
  const client = useApolloClient();
  const [result, setResult] = useState<{ apiKey: string; lists?: Lists }>();

  const load = useCallback(async () => {
    setResult(undefined);
    if (apiKey === '') return;
    const request = { query: GetMailChimpListsDocument, variables: { id: integrationId } };
    try {
      await mailingListQueue.read(async (signal) => {
        const { getMailChimpLists } = await fetchQuery(client, request, signal);
        setResult({ apiKey, lists: getMailChimpLists ?? [] });
      });
    } catch (error) {
      // Only an unknown outcome leaves lists undefined, which sets hasFailed. Other errors count
      // as an answer with no lists.
      setResult({ apiKey, lists: isOutcomeUnknown(error) ? undefined : [] });
    }
  }, [apiKey, client, integrationId]);

  useEffect(() => void load(), [load]);

  // Ignores an answer for another key: after a change from key A to key B, a late result for A
  // doesn't show its lists under B.
  const current = result?.apiKey === apiKey ? result : undefined;
  return {
    lists: current?.lists,
    isLoading: apiKey !== '' && !current,
    hasFailed: current !== undefined && !current.lists,
    retry: () => void load(),
  };
}
