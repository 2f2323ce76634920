/*
 * Gives the settings as the service returns them, without the defaults that `useShopSettings`
 * fills in. A failure is logged but not returned.
 */
import { useEffect } from 'react';
import { useGetCommerceStoreSettingsQuery } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';

/** The selected account's shop settings. */
export function useStoreSettings() {
  const logger = useLogger();
  const accountUuid = useUserStore(({ user }) => user?.selectedAccount?.uuid) ?? '';
  const { data, error, loading, refetch } = useGetCommerceStoreSettingsQuery({
    variables: { accountUuid },
    skip: !accountUuid,
  });
  useEffect(() => {
    if (error) logger.error('useGetCommerceStoreSettingsQuery', error);
  }, [error, logger]);
  // A null store and one that hasn't loaded both give undefined, so callers need `loading` to tell
  // them apart.
  return { settings: data?.getCommerceStore ?? undefined, loading, refetch };
}
