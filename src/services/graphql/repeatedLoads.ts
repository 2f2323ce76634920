import type { ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useLatest } from '@/core/useLatest';
import { createQueue } from './queue';
import type { Refetch } from './refetch';

/** Its own queue, because changes wait for what is stale in theirs. */
const queue = createQueue({ refetch: () => Promise.resolve() });

/** Tries again at once, unless nothing has failed. */
export const repeatFailedLoads = (): void =>
  void queue.read(() => Promise.resolve(), { key: queue }).catch(() => undefined);

/**
 * For a query that decides what is shown, such as a menu row, so that its failure has no place for "try again". Pass its
 * hook's `error`. `refetch` then runs until it succeeds: less and less often, and whenever the connection, the app or a
 * screen returns.
 */
export function useRepeatUntilLoaded(error: ErrorLike | undefined, refetch: Refetch): void {
  const client = useApolloClient();
  const latestRefetch = useLatest(refetch);
  useEffect(() => {
    if (!error) return;
    queue.markStale(client, latestRefetch.current);
    repeatFailedLoads();
  }, [client, error, latestRefetch]);
}
