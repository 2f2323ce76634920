/*
 * Gathers the inputs of the notify rules from five queries, the link store and the active links,
 * and flattens them into one `NotifyFacts`. Values have fallbacks while their query has no data,
 * so `facts` can be read at any time, but it is complete only once `isLoading` is false and
 * `hasFailed` is falsy.
 */
import {
  useCheckAccountNotificationLimitsQuery,
  useGetFollowersQuery,
  useGetNotificationsForLinksQuery,
  useGetNotificationsSettingsQuery,
  useGetSubscribersByLinkQuery,
} from '@/api/generated/operations';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import type { LinkMember } from '@/modules/links/shared/Link';
import { useActiveLinks } from '@/modules/links/shared/loading/useActiveLinks';
import { isValid, otherRedirects } from '@/modules/links/shared/rules/linkRules';
import { useLinkStore } from '@/modules/links/shared/store/LinkStore';
import type { NotifyFacts } from './notifyRules';
import { sentRecordQuery, toSentNotification } from './sentRecord';

// From the cache, a limit that was reached yesterday would still show today.
const fresh = {
  fetchPolicy: 'network-only',
  nextFetchPolicy: 'cache-first',
  notifyOnNetworkStatusChange: true,
} as const;

/** Loads everything that decides what the notify screen shows for a link. */
export function useNotifyFacts(link: LinkMember) {
  const { accountId, accountUuid, username } = useSelectedAccount();
  const followers = useGetFollowersQuery({ ...fresh, variables: { id: accountId, uuid: accountUuid, username } });
  const settings = useGetNotificationsSettingsQuery({ ...fresh, variables: { uuid: accountUuid } });
  const limits = useCheckAccountNotificationLimitsQuery({ ...fresh, variables: { accountDetails: { accountUuid } } });
  const clicks = useGetSubscribersByLinkQuery({ ...fresh, variables: { id: link.id } });
  // The variables come from `sentRecordQuery`, so that this hook reads the same cache entry that
  // `useSendNotification` writes after a send.
  const record = useGetNotificationsForLinksQuery({
    ...fresh,
    variables: sentRecordQuery(accountUuid, link).variables,
  });
  const storedDate = useLinkStore(({ getLink }) => getLink(link.id)?.notificationSentDate);
  const activeLinks = useActiveLinks();

  const counts = followers.data?.getFollowers;
  const verdict = limits.data?.checkAccountNotificationLimits;
  // Before the responses arrive, the counts are 0 and `isEnabled` is false, but `isWithinLimits`
  // is true: no verdict doesn't count as a reached limit.
  const facts: NotifyFacts = {
    isEnabled: settings.data?.getNotificationsSettings?.enabled ?? false,
    followerCount: counts?.followerCount ?? 0,
    emailCount: counts?.emailCount ?? 0,
    smsCount: counts?.smsCount ?? 0,
    isWithinLimits: verdict?.withinLimits ?? true,
    limitError: verdict?.error?.type,
    // The store is ahead of a response that was overtaken by the send.
    sent: toSentNotification(record.data) ?? (storedDate ? { createdAt: storedDate, recipientCount: 0 } : undefined),
    isActive: link.active ?? false,
    isValid: isValid(link),
    hasAnotherRedirect: otherRedirects(link, activeLinks.links).length > 0,
  };

  // `clicks` isn't among these, so a slow or failed click count neither holds up the screen nor
  // fails it. `clickCount` is then undefined, while a response without a number gives 0.
  const required = [followers, settings, limits, record];
  return {
    facts,
    clickCount: clicks.data && (clicks.data.getSubscribersByLink?.subscribersClicksLifetime ?? 0),
    isLoading: activeLinks.isLoading || required.some(({ loading }) => loading),
    hasFailed: activeLinks.hasFailed || required.some(({ error }) => error),
    /** Failures show through `hasFailed`. */
    refetch() {
      activeLinks.retry();
      // `refetch` rejects when its query fails. `allSettled` takes up those rejections, so that
      // none is left unhandled.
      void Promise.allSettled([...required, clicks].map((query) => query.refetch()));
    },
  };
}
