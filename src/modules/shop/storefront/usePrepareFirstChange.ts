import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

/**
 * A change makes Apollo compare what shows with what the service has confirmed, which it then reads for the first time.
 * With hundreds of records this takes several frames, so it happens when they have loaded instead of in the middle of a
 * drop or a press.
 */
export function usePrepareFirstChange(
  query: TypedDocumentNode<unknown, { accountUuid: string }>,
  accountUuid: string,
  isLoaded: boolean,
): void {
  const client = useApolloClient();
  useEffect(() => {
    if (isLoaded) client.readQuery({ query, variables: { accountUuid } });
  }, [query, accountUuid, isLoaded, client]);
}
