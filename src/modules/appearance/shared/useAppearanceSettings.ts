import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect } from 'react';
import { AppearanceOptionsDocument } from '@/api/generated/operations';
import { useUserStore } from '@/core/user/UserStore';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { appearanceQueue, loadAppearance } from './appearanceQueue';
import { useAppearanceStore } from './useAppearanceStore';

/** Loads the selected account's appearance when a screen opens, whatever an earlier one has loaded. */
export function useAppearanceSettings() {
  const client = useApolloClient();
  const account = useUserStore(({ user }) => user?.selectedAccount?.uuid);
  const status = useAppearanceStore((store) => store.status);
  useRereadOnReturn(appearanceQueue, status === 'loaded');
  const refetch = useCallback(() => void loadAppearance(client), [client]);
  useEffect(() => {
    if (!account) return;
    refetch();
    // Whatever opens next can then show its options at once. It repeats the request if that fails.
    client.query({ query: AppearanceOptionsDocument }).catch(() => undefined);
  }, [account, client, refetch]);
  return { status, refetch };
}
