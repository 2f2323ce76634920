import type { DocumentNode } from '@apollo/client';
import {
  GetCommerceCommissionsByAccountUuidDocument,
  GetCommerceWalletDocument,
  GetCommerceWalletPayoutHistoryDocument,
} from '@/api/generated/operations';
import { isNotFound } from '@/services/graphql/isNotFound';
import { createQueue } from '@/services/graphql/queue';
import { fetchQuery, mountedRequests, type Refetch } from '@/services/graphql/refetch';

const earnings: readonly DocumentNode[] = [
  GetCommerceWalletDocument,
  GetCommerceWalletPayoutHistoryDocument,
  GetCommerceCommissionsByAccountUuidDocument,
];

/** An account without a wallet is no failure. */
function ignoreNotFound(error: unknown): void {
  if (!isNotFound(error)) throw error;
}

/**
 * Reads the earnings that are on screen again. They change together, or not at all: money that has just become available
 * would otherwise count as pending too until the last response arrives.
 */
const refetch: Refetch = async (client, signal) => {
  const responses = await Promise.all(
    mountedRequests(client, ({ query }) => earnings.includes(query)).map(async (request) => ({
      ...request,
      data: await fetchQuery(client, request, signal).catch(ignoreNotFound),
    })),
  );
  client.cache.batch({
    update(cache) {
      // Commissions that were loaded for other filters may have changed too.
      cache.evict({ id: 'ROOT_QUERY', fieldName: 'getCommerceCommissionsByAccountUuid' });
      for (const response of responses) if (response.data) cache.writeQuery({ ...response, overwrite: true });
    },
  });
};

export const earningsQueue = createQueue({ refetch });
