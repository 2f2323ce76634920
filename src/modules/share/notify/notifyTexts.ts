/*
 * Turns the facts about a link and its audience into the translated texts of the notify screen.
 * `getDescription` picks one of four states: subscriptions off, no followers, already sent, or
 * ready to send. The limit messages are made separately, with a weekly reset date that is
 * calculated in UTC, whereas the time of sending is shown in local time.
 */
import { NotificationError } from '@/api/generated/enumerations';
import type { Lookup } from '@/i18n/translate';
import { convertToDisplayDateWithTimezone } from '@/modules/common';
import type { Audience, NotifyFacts, SentNotification } from './notifyRules';

type Translate = Lookup['t'];

/**
 * `subtitle` is the only part that is always there. The rest is left out where the state has no
 * use for it.
 */
export type Description = {
  subtitle: string;
  /** How many subscribers clicked the link. */
  clicks?: string;
  text?: string;
  /** When the notification went out. Shown in place of `text`. */
  success?: string;
  hasLearnMore?: boolean;
  hasSubscribeLink?: boolean;
};

/** `clickCount` is undefined while it is loading, or if that failed. */
export function getDescription(t: Translate, facts: NotifyFacts, clickCount?: number): Description {
  const { isEnabled, followerCount, sent } = facts;
  if (!isEnabled)
    return { subtitle: t('NotifySubscribers:enableSubTitle'), text: t('NotifySubscribers:enableDescription') };
  // This comes before the check for a sent notification, so a link whose followers have all gone
  // shows the subscribe link instead of a summary. The help link is then left out.
  if (followerCount === 0) {
    return {
      subtitle: t('NotifySubscribers:noSubscribers.subTitle'),
      text: t('NotifySubscribers:noSubscribers.description'),
      hasLearnMore: !sent,
      hasSubscribeLink: true,
    };
  }
  // A recipient count of 0 is replaced by the current follower count, which can't be 0 here: 0
  // recipients and 5 followers read as 5.
  if (sent) return summarise(t, { ...sent, recipientCount: sent.recipientCount || followerCount }, clickCount);
  // At least one follower is certain at this point, so the singular text means exactly 1.
  return {
    subtitle: t(`NotifySubscribers:subscribers.${followerCount > 1 ? 'subTitlePlural' : 'subTitle'}`, {
      numberOfSubscribers: followerCount,
      deliveryMethod: deliveryMethod(t, facts),
    }),
    text: t('NotifySubscribers:subscribers.description'),
    hasLearnMore: true,
  };
}

function summarise(
  t: Translate,
  { createdAt, recipientCount }: SentNotification,
  numberOfClicks?: number,
): Description {
  // Only 1 takes the singular; 0 and 2 are plural. An unknown count also yields the plural key,
  // but the key is then not used. `as const` keeps the type of the two possible keys instead of
  // widening it to string.
  const clicksKey =
    `NotifySubscribers:subscribers.clickedYourLink${numberOfClicks === 1 ? 'Single' : 'Plural'}` as const;
  return {
    subtitle: t(`NotifySubscribers:subscribers.${recipientCount > 1 ? 'sentMessagePlural' : 'sentMessage'}`, {
      numberOfSubscribersWhoReceivedNotification: recipientCount,
    }),
    clicks: numberOfClicks === undefined ? undefined : t(clicksKey, { numberOfClicks }),
    success: t('NotifySubscribers:subscribers.success', { dateNotificationSent: formatSentDate(createdAt) }),
  };
}

/**
 * Both counts above zero give the combined text, one gives its own method, and none gives an empty
 * string in the subtitle.
 */
function deliveryMethod(t: Translate, { emailCount, smsCount }: Audience): string {
  if (emailCount > 0 && smsCount > 0) return t('NotifySubscribers:subscribers.dualDeliveryMethod');
  if (emailCount > 0) return t('NotifySubscribers:subscribers.deliveryMethodEmail');
  return smsCount > 0 ? t('NotifySubscribers:subscribers.deliverySMS') : '';
}

/** "05 Mar 2:07 p.m.", in the device's time zone. */
const formatSentDate = (date: string): string =>
  convertToDisplayDateWithTimezone(new Date(date), undefined, 'DD MMM h:mm a').replace(/m$/, '.m.');

/**
 * `now` can be passed in to fix the date on which the weekly reset is based. An error other than
 * the two limits, including null, gives two empty texts, not undefined.
 */
export function getNotificationLimitsMessage(t: Translate, error: Audience['limitError'], now = new Date()) {
  const texts = (timePeriod: string, notificationLimitsMessage: string) => ({
    notificationLimitsTitle: t('NotifySubscribers:notificationLimitErrorTitle', { timePeriod }),
    notificationLimitsMessage,
  });
  switch (error) {
    case NotificationError.DailyLimitReached:
      return texts('daily', t('NotifySubscribers:dailyNotificationLimitErrorMessage'));
    case NotificationError.WeeklyLimitReached:
      return texts('weekly', t('NotifySubscribers:weeklyNotificationLimitErrorMessage', { date: comingMonday(now) }));
    default:
      return { notificationLimitsTitle: '', notificationLimitsMessage: '' };
  }
}

/**
 * Days that are not listed get 'th'. That includes 11, 12 and 13, which a rule based on the last
 * digit would get wrong.
 */
const ordinalSuffixes: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd', 21: 'st', 22: 'nd', 23: 'rd', 31: 'st' };

/** "20th May", in UTC. On a Monday it is that day. */
function comingMonday(now: Date): string {
  // Works on a copy, because `setUTCDate` changes the date it is called on.
  const monday = new Date(now);
  // Sunday is 0 and gives 8 % 7 = 1 day, Monday gives 7 % 7 = 0, Tuesday gives 6. A day past the
  // end of the month rolls over: Tuesday 28 May becomes day 34, which is 3 June.
  monday.setUTCDate(now.getUTCDate() + ((8 - now.getUTCDay()) % 7));
  const day = monday.getUTCDate();
  // The month is formatted in UTC like the day. In local time, an hour near midnight could combine
  // the day of one month with the name of another.
  return `${day}${ordinalSuffixes[day] ?? 'th'} ${convertToDisplayDateWithTimezone(monday, 'UTC', 'MMMM')}`;
}
