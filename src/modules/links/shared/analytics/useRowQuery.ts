import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFlung } from '@/modules/common';

type Options<Variables> = { variables: Variables; skip?: boolean };

/**
 * A query of which every row of a list has its own. What is cached shows at once, and the rest is asked for by the rows
 * that stay: a fling through a long list sends nothing. It doesn't follow the cache, and a failure leaves it without data.
 */
export function useRowQuery<Data, Variables>(
  query: TypedDocumentNode<Data, Variables>,
  options: Options<NoInfer<Variables>>,
): { data: Data | null; loading: boolean };
// The client's own types can't follow variables that are still open.
export function useRowQuery(query: DocumentNode, { variables, skip = false }: Options<OperationVariables>) {
  const client = useApolloClient();
  const isFlung = useIsFlung();
  const question = JSON.stringify(variables);
  const [answered, setAnswered] = useState<string>();
  const data = skip ? null : client.readQuery({ query, variables });
  const loading = !skip && data === null && answered !== question;

  const ask = useEffectEvent(() => client.query({ query, variables }).catch(() => undefined));
  useEffect(() => {
    if (!loading || isFlung) return;
    let isWanted = true;
    void ask().then(() => isWanted && setAnswered(question));
    return () => {
      isWanted = false;
    };
  }, [loading, isFlung, question]);

  return { data, loading };
}
