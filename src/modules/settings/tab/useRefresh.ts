import { useApolloClient } from '@apollo/client/react';
import { useUserFlag } from '@/core/flags/useFlag';
import { selectedAccountId } from '@/core/user/selectedAccount';
import { usePullToRefresh } from '@/modules/common';
import { useRefetchEarnings } from '@/modules/earnings/shared/useRefetchEarnings';
import { socialIntegrationQueue } from '@/modules/shop/shared/socialIntegrationQueue';
import { userRequest } from '@/services/user/refetchUser';
import { userQueue } from '@/services/user/userQueue';
import type { SettingsAccess } from './settingsGroups';

/** Reads again what the tab itself shows. */
export function useRefresh({ hasWallet }: SettingsAccess) {
  const client = useApolloClient();
  const refetchEarnings = useRefetchEarnings();
  const managesSocialIntegrations = useUserFlag('mobile_social_management');

  async function refresh() {
    const accountId = selectedAccountId();
    await userQueue.refresh(client);
    // If another account was selected on the web, everything loads anew by itself.
    if (client.readQuery(userRequest)?.currentUser?.selectedAccount?.id !== accountId) return;
    await Promise.all([
      hasWallet && refetchEarnings(),
      // Accounts can be connected on the web.
      managesSocialIntegrations && socialIntegrationQueue.refresh(client),
    ]);
  }
  return usePullToRefresh(refresh);
}
