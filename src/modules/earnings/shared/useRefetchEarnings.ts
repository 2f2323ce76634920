import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { earningsQueue } from './earningsQueue';

/** Reads the earnings that are on screen again. If that fails it rejects, and they stay as they were. */
export function useRefetchEarnings(): () => Promise<void> {
  const client = useApolloClient();
  // Not `refresh`, which would join a read that began before the earnings changed.
  return useCallback(() => earningsQueue.read((signal) => earningsQueue.refetch(client, signal)), [client]);
}
