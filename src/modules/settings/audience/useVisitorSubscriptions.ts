/*
 * Reads whether visitors may subscribe and how many followers there are, and saves changes to the
 * permission. A change goes through one shared queue, is written to the cache, and is followed by
 * a fresh read of the queries that depend on it. The hook also rereads when the screen opens and
 * when the user returns, because the setting can change elsewhere. If a response is lost, the
 * setting as read back decides whether the change was saved.
 */
import { useApolloClient } from '@apollo/client/react';
import {
  FollowersAreEnabledDocument,
  GetFollowersDocument,
  GetNotificationsSettingsDocument,
  SetNotificationsSettingsDocument,
  useGetFollowersQuery,
  useGetNotificationsSettingsQuery,
} from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useTranslation } from '@/i18n/useTranslation';
import { useChoice, useLoadState, withLoadingOverlay } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery, type Refetch } from '@/services/graphql/refetch';
import { useRefreshOnOpen } from '@/services/graphql/useRefreshOnOpen';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { useSaveChange } from '@/services/graphql/useSaveChange';

/** Reads whatever depends on the setting, so that the rest of the app follows a change. */
const refetchSubscriptions: Refetch = async (client, signal) => {
  // Taken from the store when the refetch runs, because the queue lives outside any component and
  // can't use hooks. It thus reads for the account selected at that moment.
  const { id, uuid, username } = UserStore.getState().user?.selectedAccount ?? {};
  if (!id || !uuid) return;
  // The three reads run side by side. If one fails, the whole refetch counts as failed, but the
  // other two still run to their end and can update the cache.
  await Promise.all([
    refetchQuery({ query: GetNotificationsSettingsDocument, variables: { uuid } })(client, signal),
    refetchQuery({ query: FollowersAreEnabledDocument, variables: { account: { uuid } } })(client, signal),
    refetchQuery({ query: GetFollowersDocument, variables: { id, uuid, username: username ?? '' } })(client, signal),
  ]);
};

/**
 * Shared by every use of the hook, so that changes and rereads of the setting wait for each other
 * even across screens.
 */
const subscriptionQueue = createQueue({ refetch: refetchSubscriptions });

/** Whether visitors may subscribe to the selected account. */
export function useVisitorSubscriptions() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const saveChange = useSaveChange();
  const { accountId: id, accountUuid: uuid, username } = useSelectedAccount();
  const { data, error, refetch } = useGetNotificationsSettingsQuery({ variables: { uuid } });
  const followers = useGetFollowersQuery({ variables: { id, uuid, username } });
  // Both hooks are told whether there is data yet. Opening covers a setting that another screen
  // has read earlier, returning covers a screen that is already showing.
  useRefreshOnOpen(subscriptionQueue, data !== undefined);
  useRereadOnReturn(subscriptionQueue, data !== undefined);
  const isEnabled = data?.getNotificationsSettings?.enabled ?? false;

  async function save(enabled: boolean) {
    // The refetch, the cache write and the check for a lost response all use this one request.
    // With differing variables they would touch different cache entries, and the check would miss
    // the value.
    const request = { query: GetNotificationsSettingsDocument, variables: { uuid } };
    const stored = { __typename: 'NotificationsSettings' as const, enabled };
    const result = await saveChange({
      mutation: SetNotificationsSettingsDocument,
      variables: { uuid, enabled },
      queue: subscriptionQueue,
      refetch: refetchQuery(request),
      refetchOnSuccess: refetchSubscriptions,
      // Writes the saved value directly, so the switch and the link are right even if the reads
      // that follow fail.
      update: (cache) => cache.writeQuery({ ...request, data: { getNotificationsSettings: stored } }),
      // Needed when the answer was lost: after the reread, a cached value equal to the wanted one
      // means that the change got through. With any other value it stays a failure.
      recoverResponse: (cache) =>
        cache.readQuery(request)?.getNotificationsSettings?.enabled === enabled
          ? { setNotificationsSettings: stored }
          : undefined,
    });
    // Waits for the reads that follow the change, which keeps the loading overlay of `permission`
    // up until they are done. The result itself is settled before that.
    await result.refetched;
    return result;
  }

  return {
    load: useLoadState({ data, error, refetch }, () => subscriptionQueue.refresh(client)),
    isEnabled,
    permission: useChoice({
      saved: isEnabled,
      save: (enabled) => withLoadingOverlay(() => save(enabled), t('Global:saving')),
      hasOwnQueue: true,
    }),
    followerCount: followers.data?.getFollowers?.followerCount ?? 0,
  };
}
