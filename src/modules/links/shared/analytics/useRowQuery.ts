import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { createStore } from 'zustand';
import { hookFor } from '@/core/stores';
import { useIsListBusy } from '@/modules/common';

type Options<Variables> = { variables: Variables; skip?: boolean };

const RetryStore = createStore(() => ({ count: 0 }));
const useRetryStore = hookFor(RetryStore);

/** Repeats those requests of mounted rows that have failed. For when the user refreshes or tries again. */
export const retryRowQueries = (): void => RetryStore.setState(({ count }) => ({ count: count + 1 }));

/**
 * A query that each list row runs for itself. Cached data is returned at once; otherwise the request waits while the
 * list is busy, so it doesn't delay the first rows, and rows that only scroll past send nothing. It doesn't watch the
 * cache, and `data` stays null after a failure.
 */
export function useRowQuery<Data, Variables>(
  query: TypedDocumentNode<Data, Variables>,
  options: Options<NoInfer<Variables>>,
): { data: Data | null; loading: boolean };
// Apollo's types can't follow generic variables.
export function useRowQuery(query: DocumentNode, { variables, skip = false }: Options<OperationVariables>) {
  const client = useApolloClient();
  const isListBusy = useIsListBusy();
  const requestKey = `${JSON.stringify(variables)} ${useRetryStore(({ count }) => count)}`;
  const [settledKey, setSettledKey] = useState<string>();
  const data = skip ? null : client.readQuery({ query, variables });
  const loading = !skip && data === null && settledKey !== requestKey;

  const runQuery = useEffectEvent(() => client.query({ query, variables }).catch(() => undefined));
  useEffect(() => {
    if (!loading || isListBusy) return;
    let isCurrent = true;
    void runQuery().then(() => isCurrent && setSettledKey(requestKey));
    return () => {
      isCurrent = false;
    };
  }, [loading, isListBusy, requestKey]);

  return { data, loading };
}
