import { useCallback, useMemo } from 'react';
import { useGetNotificationsForLinksQuery } from '@/api/generated/operations';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useUserContext } from '@/services/user/UserContext';
import type { Link } from '../Link';
import { linksAndMembers } from '../rules/linksAndMembers';
import { LinkStore, type LinkNotification } from '../store/LinkStore';

/** Loads into `LinkStore` which links and members subscribers were notified of. Returns a refetch function. */
export function useLinkNotifications(links: readonly Link[], isLoadingLinks: boolean): () => Promise<void> {
  const { accountUuid } = useSelectedAccount();
  const { isSubscriberNotificationsFeatureEnabled } = useUserContext();
  const linkInputs = useMemo(() => linksAndMembers(links).map(({ id, url }) => ({ linkId: id, url })), [links]);

  const { refetch } = useGetNotificationsForLinksQuery({
    variables: { accountUuid, links: linkInputs },
    // The store keeps the result. Apollo would cache one per link order, and compare them all on every change.
    fetchPolicy: 'no-cache',
    skip: isLoadingLinks || !accountUuid || !isSubscriberNotificationsFeatureEnabled,
    onCompleted: ({ getNotificationsForLinks }) => storeNotifications(getNotificationsForLinks?.links),
  });

  return useCallback(async () => {
    if (!isSubscriberNotificationsFeatureEnabled) return;
    // Failures are silent: the list keeps its previous data.
    const response = await refetch().catch(() => undefined);
    storeNotifications(response?.data?.getNotificationsForLinks?.links);
  }, [refetch, isSubscriberNotificationsFeatureEnabled]);
}

function storeNotifications(notifications: readonly LinkNotification[] | null | undefined): void {
  if (notifications?.length) LinkStore.getState().setAllLinksNotificationData(notifications);
}
