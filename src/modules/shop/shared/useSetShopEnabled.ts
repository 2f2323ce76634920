/*
 * Reads from the user store whether the shop tab is on, and returns that with a callback that
 * switches it. The callback changes the cached account at once, sends the mutation through the
 * user queue and resolves to whether it was saved. A successful save also marks the page as
 * changed and tracks the toggle.
 */
import { useCallback } from 'react';
import { SetIsStoreEnabledDocument } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { UserStore, useUserStore } from '@/core/user/UserStore';
import { EventTracking } from '@/eventTracking/EventTracking';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { userRequest } from '@/services/user/refetchUser';
import { userQueue } from '@/services/user/userQueue';

/** Whether the selected account's page shows its shop. */
export function useSetShopEnabled() {
  const saveChange = useSaveChange();
  const logger = useLogger();
  const isShopEnabled = useUserStore(({ user }) => user?.selectedAccount?.isStoreTabEnabled) ?? false;

  const onToggleShopEnabled = useCallback(
    async (enabled: boolean): Promise<boolean> => {
      // Read at the time of the call, so the callback needs no account among its dependencies and
      // can't act on one from an earlier render.
      const account = UserStore.getState().user?.selectedAccount;
      if (!account?.id) return false;
      const { id } = account;
      const { data } = await saveChange({
        mutation: SetIsStoreEnabledDocument,
        variables: { id, enabled },
        queue: userQueue,
        // Touches a single field of the normalized account record, so the rest of the account
        // stays as it is.
        optimisticUpdate: (cache) =>
          cache.modify({ id: `Account:${id}`, fields: { isStoreTabEnabled: () => enabled } }),
        // Yields a response only if the cached user already has the wanted value. Otherwise
        // undefined says that there is nothing to recover.
        recoverResponse(cache) {
          const stored = cache.readQuery(userRequest)?.currentUser?.selectedAccount;
          return stored?.isStoreTabEnabled === enabled ? { setStoreTabEnabled: stored } : undefined;
        },
        onSaved() {
          markPageChanged();
          const interactionFeatures = {
            title: 'EnableStore',
            action: 'enable_store_toggled',
            createdAt: new Date().toUTCString(),
            storeEnabled: enabled,
          };
          EventTracking.trackEvent('ScreenInteracted', { interactionType: 'Toggle', interactionFeatures });
        },
        onFailed(error) {
          logger.error('useSetIsStoreEnabledMutation', error);
          defaultErrorHandler();
        },
      });
      return Boolean(data);
    },
    [saveChange, logger],
  );

  return { isShopEnabled, onToggleShopEnabled };
}
