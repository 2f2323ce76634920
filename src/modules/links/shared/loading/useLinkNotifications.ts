import { useCallback, useMemo } from 'react';
import { useGetNotificationsForLinksQuery } from '@/api/generated/operations';
import { useUserStore } from '@/core/user/UserStore';
import { useUserContext } from '@/services/user/UserContext';
import type { Link } from '../Link';
import { LinkStore, type LinkNotification } from '../store/LinkStore';

/** Keeps in the link store which links were announced to subscribers. Gives the function that asks again. */
export function useLinkNotifications(links: readonly Link[], isLoadingLinks: boolean): () => Promise<void> {
  const accountUuid = useUserStore((state) => state.user?.selectedAccount?.uuid) ?? '';
  const { isSubscriberNotificationsFeatureEnabled } = useUserContext();
  const described = useMemo(() => links.map(({ id, url }) => ({ linkId: id, url })), [links]);

  const { refetch } = useGetNotificationsForLinksQuery({
    variables: { accountUuid, links: described },
    // The store keeps the answer. The cache would keep one for every order of the links, and compare them at each change.
    fetchPolicy: 'no-cache',
    skip: isLoadingLinks || !accountUuid || !isSubscriberNotificationsFeatureEnabled,
    onCompleted: ({ getNotificationsForLinks }) => keep(getNotificationsForLinks?.links),
  });

  return useCallback(async () => {
    if (!isSubscriberNotificationsFeatureEnabled) return;
    // Nobody is told of a failure: the list shows what was known before.
    const answer = await refetch().catch(() => undefined);
    keep(answer?.data?.getNotificationsForLinks?.links);
  }, [refetch, isSubscriberNotificationsFeatureEnabled]);
}

function keep(notifications: readonly LinkNotification[] | null | undefined): void {
  if (notifications?.length) LinkStore.getState().setAllLinksNotificationData(notifications);
}
