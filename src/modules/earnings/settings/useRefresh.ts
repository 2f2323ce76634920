import { useApolloClient } from '@apollo/client/react';
import { useWaiting } from '@/modules/common';
import { shopVisibilityQueue } from '@/modules/shop/shared/useSetShopEnabled';
import { settingsQueue } from '@/modules/shop/shared/useShopSettingsChanges';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { useRefetchEarnings } from '../shared/useRefetchEarnings';

/** Reads again what the shop's settings show. */
export function useRefresh() {
  const client = useApolloClient();
  const refetchEarnings = useRefetchEarnings();
  return useWaiting(() =>
    Promise.all([refetchEarnings(), settingsQueue.refresh(client), shopVisibilityQueue.refresh(client)]).catch(
      defaultErrorHandler,
    ),
  );
}
