import type { DocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import {
  GetCommerceCommissionsByAccountUuidDocument,
  GetCommerceWalletDocument,
  GetCommerceWalletPayoutHistoryDocument,
} from '@/api/generated/operations';
import { isNotFound } from '@/services/graphql/isNotFound';
import { refetchQuery } from '@/services/graphql/refetch';

const earnings: readonly DocumentNode[] = [
  GetCommerceWalletDocument,
  GetCommerceWalletPayoutHistoryDocument,
  GetCommerceCommissionsByAccountUuidDocument,
];

/** An account without a wallet is no failure. */
function ignoreNotFound(error: unknown): void {
  if (!isNotFound(error)) throw error;
}

/** Reads the earnings that are on screen again. If that fails it rejects, and they stay as they were. */
export function useRefetchEarnings(): () => Promise<unknown> {
  const client = useApolloClient();
  return useCallback(() => {
    const { signal } = new AbortController();
    const queries = [...client.getObservableQueries('active')].filter(({ options }) =>
      earnings.includes(options.query),
    );
    return Promise.all(
      queries.map(({ query, variables }) => refetchQuery({ query, variables })(client, signal).catch(ignoreNotFound)),
    );
  }, [client]);
}
