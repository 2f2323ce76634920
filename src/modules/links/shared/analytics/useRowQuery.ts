import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFlung } from '@/modules/common';

type Options<Variables> = { variables: Variables; skip?: boolean };

/**
 * A query that each list row runs for itself. Cached data is returned at once; otherwise the request waits until the
 * list stops flinging, so rows that only scroll past send nothing. It doesn't watch the cache, and `data` stays null
 * after a failure.
 */
export function useRowQuery<Data, Variables>(
  query: TypedDocumentNode<Data, Variables>,
  options: Options<NoInfer<Variables>>,
): { data: Data | null; loading: boolean };
// Apollo's types can't follow generic variables.
export function useRowQuery(query: DocumentNode, { variables, skip = false }: Options<OperationVariables>) {
  const client = useApolloClient();
  const isFlung = useIsFlung();
  const variablesKey = JSON.stringify(variables);
  const [settledKey, setSettledKey] = useState<string>();
  const data = skip ? null : client.readQuery({ query, variables });
  const loading = !skip && data === null && settledKey !== variablesKey;

  const runQuery = useEffectEvent(() => client.query({ query, variables }).catch(() => undefined));
  useEffect(() => {
    if (!loading || isFlung) return;
    let isCurrent = true;
    void runQuery().then(() => isCurrent && setSettledKey(variablesKey));
    return () => {
      isCurrent = false;
    };
  }, [loading, isFlung, variablesKey]);

  return { data, loading };
}
