/*
 * Answers queries about an account's subscribers, notification settings and sent notifications,
 * and carries out the two changes: switching subscriptions on or off and sending a notification.
 * The account is resolved through the call before its data is read. Both mutations modify the
 * objects they get from settingsOf() and notificationsOf(), and the queries read from those same
 * two sources.
 */
import type { Area } from '../../base/area.ts';
import { forbidden } from '../../base/refusal.ts';
import { ownLink } from '../analytics/ownLink.ts';
import { notificationsOf } from './notifications.ts';
import { currentLimit, currentSubscribers, settingsOf } from './scenarios.ts';

/** An account's subscribers and the notifications sent to them. */
export const audience: Area = {
  queries: {
    getFollowers: ({ account: { uuid } }: { account: { uuid: string } }, call) => {
      const { all, email, sms } = currentSubscribers(call, call.ownAccount(uuid));
      return { enabled: true, followerCount: all, emailCount: email, smsCount: sms };
    },
    followersAreEnabled: ({ account: { uuid } }: { account: { uuid: string } }, call) => ({
      ...settingsOf(call, call.ownAccount(uuid)),
      hasFeatureAccess: true,
    }),
    getNotificationsSettings: ({ account: { uuid } }: { account: { uuid: string } }, call) =>
      settingsOf(call, call.ownAccount(uuid)),
    checkAccountNotificationLimits: (
      { accountDetails: { accountUuid } }: { accountDetails: { accountUuid: string } },
      call,
    ) => {
      const type = currentLimit(call, call.ownAccount(accountUuid));
      // A null type passes through the && and makes error null as well.
      return { withinLimits: type === null, error: type && { type } };
    },
    getNotificationsForLinks: (
      { accountUuid, links }: { accountUuid: string; links: ({ linkId: number } | null)[] },
      call,
    ) => {
      // A null entry puts undefined in the set, which matches no notification.
      const requestedIds = new Set(links.map((link) => link?.linkId));
      return {
        links: notificationsOf(call, call.ownAccount(accountUuid)).filter(({ linkId }) => requestedIds.has(linkId)),
      };
    },
    getSubscribersByLink: ({ id }: { id: number }, call) => {
      ownLink(call, id);
      // Sending refuses a second notification for a link, so the first match is the only one and
      // the count below is 0 or 1.
      const sent = notificationsOf(call).find(({ linkId }) => linkId === id);
      return {
        lastNotificationDate: sent?.createdAt,
        notificationsSent: sent ? 1 : 0,
        subscribersClicksLifetime: sent?.clicks ?? 0,
        subscribersCtrLifetime: sent && sent.recipientCount > 0 ? (sent.clicks / sent.recipientCount) * 100 : 0,
      };
    },
  },
  mutations: {
    // An absent or null value switches subscriptions off. Object.assign changes the settings
    // object itself and returns it as the answer.
    setNotificationsSettings: (
      { account: { uuid, enabled } }: { account: { uuid: string; enabled?: boolean | null } },
      call,
    ) => Object.assign(settingsOf(call, call.ownAccount(uuid)), { enabled: enabled ?? false }),
    sendFollowerNotifications: (
      { notification: { accountUuid, linkId } }: { notification: { accountUuid: string; linkId: number } },
      call,
    ) => {
      const account = call.ownAccount(accountUuid);
      const link = ownLink(call, linkId, account);
      const sent = notificationsOf(call, account);
      // Closed subscriptions raise an error, whereas the refusals below are returned as a result
      // with success false.
      if (!settingsOf(call, account).enabled) throw forbidden('Visitors can’t subscribe to this account');
      // A repeated link is reported as such even when a limit has been reached too.
      const refusal = sent.some((known) => known.linkId === linkId)
        ? 'NOTIFICATION_ALREADY_SENT'
        : currentLimit(call, account);
      if (refusal) return { success: false, error: { type: refusal } };
      if (!link.active) return { success: false, error: { type: 'FAILED_TO_FETCH_LINK_DATA' } };
      // Stored with the notification, so later changes in the number of subscribers don't alter
      // its click rate.
      const recipientCount = currentSubscribers(call, account).all;
      const notification = { linkId, title: link.title, createdAt: call.now.toISOString(), recipientCount, clicks: 0 };
      // Added at the front because the list runs from newest to oldest, as the seeded one does.
      // From here on it counts towards the limits.
      sent.unshift(notification);
      return { success: true, data: notification };
    },
  },
};
