import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GetCommerceCommissionsByAccountUuidDocument, GetCommerceWalletDocument } from '@/api/generated/operations';
import { refetchQuery } from '@/services/graphql/refetch';

const earnings = [GetCommerceWalletDocument, GetCommerceCommissionsByAccountUuidDocument];

/** Reads the earnings that are on screen again. If that fails it rejects, and they stay as they were. */
export function useRefetchEarnings(): () => Promise<unknown> {
  const client = useApolloClient();
  return useCallback(() => {
    const { signal } = new AbortController();
    const queries = [...client.getObservableQueries(earnings)];
    return Promise.all(queries.map(({ query, variables }) => refetchQuery({ query, variables })(client, signal)));
  }, [client]);
}
