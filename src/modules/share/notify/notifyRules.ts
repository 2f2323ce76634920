/*
 * Decides which alert and which footer the notify screen shows, from facts alone and without side
 * effects. One alert is chosen at most: a limit first, then a link that is inactive or invalid,
 * then another redirect. The footer follows its own order, in which a notification already sent
 * outweighs switched-off subscriptions.
 */
import { NotificationError } from '@/api/generated/enumerations';

type LimitError = NotificationError | null | undefined;

/** What the service says about the account's subscribers. */
export type Audience = {
  /** Whether visitors may subscribe. */
  isEnabled: boolean;
  followerCount: number;
  emailCount: number;
  smsCount: number;
  isWithinLimits: boolean;
  limitError: LimitError;
};

/**
 * `createdAt` is a date string that the Date constructor can parse. `recipientCount` may be 0, in
 * which case the summary uses the follower count.
 */
export type SentNotification = { createdAt: string; recipientCount: number };

export type NotifyFacts = Audience & {
  sent: SentNotification | undefined;
  isActive: boolean;
  isValid: boolean;
  hasAnotherRedirect: boolean;
};

/**
 * Limits no longer matter once the link is sent. A refusal for a reason other than the daily or
 * weekly limit gives no alert.
 */
export const getShouldShowNotificationLimitNotificationReachedAlert = (
  isSent: boolean,
  isWithinLimits: boolean,
  error: LimitError,
): boolean =>
  !isSent &&
  !isWithinLimits &&
  (error === NotificationError.DailyLimitReached || error === NotificationError.WeeklyLimitReached);

/**
 * These go by position, and the first three are all booleans, so the compiler can't notice if two
 * of them are swapped.
 */
type Circumstances = [hasLimitAlert: boolean, isSent: boolean, isEnabled: boolean, followerCount: number];

/** A notice about the link only matters if nothing else stands in the way of sending. */
const couldSend = (...[hasLimitAlert, isSent, isEnabled, followerCount]: Circumstances) =>
  !hasLimitAlert && !isSent && isEnabled && followerCount > 0;

export const getShouldShowExpressLinkAlert = (hasAnotherRedirect: boolean, ...circumstances: Circumstances): boolean =>
  hasAnotherRedirect && couldSend(...circumstances);

export const getShouldShowInactiveAlert = (
  isActive: boolean,
  isValid: boolean,
  ...circumstances: Circumstances
): boolean => !(isActive && isValid) && couldSend(...circumstances);

export type NotifyAlert = 'limit' | 'inactive' | 'redirect';

export function chooseAlert(facts: NotifyFacts): NotifyAlert | undefined {
  const isSent = facts.sent !== undefined;
  const hasLimitAlert = getShouldShowNotificationLimitNotificationReachedAlert(
    isSent,
    facts.isWithinLimits,
    facts.limitError,
  );
  const circumstances: Circumstances = [hasLimitAlert, isSent, facts.isEnabled, facts.followerCount];
  // A limit hides the notice about an inactive link, which is why `canSend` also looks at
  // `isActive` itself.
  if (hasLimitAlert) return 'limit';
  if (getShouldShowInactiveAlert(facts.isActive, facts.isValid, ...circumstances)) return 'inactive';
  return getShouldShowExpressLinkAlert(facts.hasAnotherRedirect, ...circumstances) ? 'redirect' : undefined;
}

export type NotifyFooter = 'enable' | 'send' | 'analytics';

/**
 * Without followers there is nobody to send to, so a link with subscriptions on gets no footer,
 * sent or not. With subscriptions off and nothing sent, 'enable' comes first, even with 0
 * followers.
 */
export function chooseFooter({ sent, isEnabled, followerCount }: NotifyFacts): NotifyFooter | undefined {
  if (!sent && !isEnabled) return 'enable';
  if (followerCount === 0) return undefined;
  return sent ? 'analytics' : 'send';
}

/** A reached limit doesn't disable sending: it may reset at any moment, and the service decides. */
export const canSend = (facts: NotifyFacts): boolean => facts.isActive && chooseAlert(facts) !== 'inactive';
