/*
 * On a pull, reads the earnings, the shop settings and the user side by side; the refresh ends
 * when the last has finished, or rejects as soon as one fails.
 */
import { useApolloClient } from '@apollo/client/react';
import { usePullToRefresh } from '@/modules/common';
import { shopSettingsQueue } from '@/modules/shop/shared/shopSettingsQueue';
import { userQueue } from '@/services/user/userQueue';
import { useRefetchEarnings } from '../shared/useRefetchEarnings';

/** Reads again what the shop's settings show. */
export function useRefresh() {
  const client = useApolloClient();
  const refetchEarnings = useRefetchEarnings();
  return usePullToRefresh(() =>
    Promise.all([refetchEarnings(), shopSettingsQueue.refresh(client), userQueue.refresh(client)]),
  );
}
