/*
 * Tests the choice of alert, footer and texts as tables over one set of facts. Each row overrides
 * a few fields of a link that is ready to send and states the result. The texts are checked in
 * English, through the real lookup.
 */
import { english } from '@/i18n/texts/english';
import { createLookup } from '@/i18n/translate';
import { canSend, chooseAlert, chooseFooter, type NotifyFacts } from './notifyRules';
import { getDescription, getNotificationLimitsMessage } from './notifyTexts';

const { t } = createLookup(english);

/**
 * Nothing stands in the way of sending here, so each row's changes alone explain its result.
 */
const ready: NotifyFacts = {
  isEnabled: true,
  followerCount: 5,
  emailCount: 3,
  smsCount: 2,
  isWithinLimits: true,
  limitError: null,
  sent: undefined,
  isActive: true,
  isValid: true,
  hasAnotherRedirect: false,
};
/**
 * Built from local date parts, with month 2 meaning March, so the summary reads 2:07 p.m. in
 * whatever time zone the tests run.
 */
const sent = { createdAt: new Date(2027, 2, 5, 14, 7).toISOString(), recipientCount: 4 };
/**
 * `as const` keeps the literal type of the error, which a plain string would lose.
 */
const daily = { isWithinLimits: false, limitError: 'DAILY_LIMIT_REACHED' } as const;

// The columns are the name, the changed facts, the expected alert and the expected footer. Rows
// with several obstacles fix the precedence: a limit comes before an inactive link, which comes
// before a redirect, and a sent link has no alert.
test.each<[string, Partial<NotifyFacts>, string | undefined, string | undefined]>([
  ['ready', {}, undefined, 'send'],
  ['inactive, beside a redirect', { isActive: false, hasAnotherRedirect: true }, 'inactive', 'disabled send'],
  ['incomplete', { isValid: false }, 'inactive', 'disabled send'],
  ['another link redirects', { hasAnotherRedirect: true }, 'redirect', 'send'],
  ['at the limit, beside a redirect', { ...daily, hasAnotherRedirect: true }, 'limit', 'send'],
  ['at the limit and inactive', { ...daily, isActive: false }, 'limit', 'disabled send'],
  ['refused for another reason', { ...daily, limitError: 'NOTIFICATION_ALREADY_SCHEDULED' }, undefined, 'send'],
  ['subscriptions off', { isEnabled: false, isActive: false }, undefined, 'enable'],
  ['subscriptions off, at the limit', { ...daily, isEnabled: false, followerCount: 0 }, 'limit', 'enable'],
  ['no subscribers', { followerCount: 0, isActive: false }, undefined, undefined],
  ['sent', { ...daily, sent, isActive: false }, undefined, 'analytics'],
  ['sent, subscriptions since switched off', { sent, isEnabled: false }, undefined, 'analytics'],
  ['sent, all subscribers gone', { sent, followerCount: 0 }, undefined, undefined],
])('alert and footer: %s', (_name, changes, alert, expectedFooter) => {
  const facts = { ...ready, ...changes };
  const footer = chooseFooter(facts);
  expect(chooseAlert(facts)).toBe(alert);
  // 'disabled send' is not a footer of its own. It stands for the send footer whose button
  // `canSend` switches off, so one column covers both functions.
  expect(footer === 'send' && !canSend(facts) ? 'disabled send' : footer).toBe(expectedFooter);
});

// The counts select singular or plural and the delivery methods. In the last row a recipient count
// of 0 gives way to the 5 current followers.
test.each<[Partial<NotifyFacts>, string]>([
  [{}, 'Let your 5 subscribers know about this link. Send them an email or SMS'],
  [{ followerCount: 1, smsCount: 0 }, 'Let your 1 subscriber know about this link. Send them an email'],
  [{ followerCount: 2, emailCount: 0 }, 'Let your 2 subscribers know about this link. Send them an SMS'],
  [{ followerCount: 0, sent }, 'Share your subscribe link'],
  [{ isEnabled: false, sent }, 'No subscribers... yet!'],
  [{ sent: { ...sent, recipientCount: 1 } }, '1 subscriber received a notification.'],
  [{ sent: { ...sent, recipientCount: 0 } }, '5 subscribers received a notification.'],
])('subtitle for %j', (changes, subtitle) => {
  expect(getDescription(t, { ...ready, ...changes }).subtitle).toBe(subtitle);
});

test('the summary has the local time, and a click count only if it is known', () => {
  const summary = (clicks?: number) => getDescription(t, { ...ready, sent }, clicks);
  expect(summary().success).toBe('Notifications sent 05 Mar 2:07 p.m.');
  // Zero is a known count and takes the plural text, while undefined leaves the line out.
  expect([undefined, 0, 1].map((count) => summary(count).clicks)).toEqual([
    undefined,
    '0 have clicked your link.',
    '1 has clicked your link.',
  ]);
});

// The first date is a Monday and stays as it is. Tuesday 28 May moves 6 days, across the end of
// the month, and Sunday 10 March moves 1. The last row ends on the 31st, which needs 'st'.
test.each([
  ['2024-05-20T23:59:00Z', '20th May'],
  ['2024-05-28T00:00:00Z', '3rd June'],
  ['2024-03-10T23:30:00Z', '11th March'],
  ['2029-12-26T12:00:00Z', '31st December'],
])('at %s the weekly limit resets on %s', (now, date) => {
  expect(getNotificationLimitsMessage(t, 'WEEKLY_LIMIT_REACHED', new Date(now))).toEqual({
    notificationLimitsTitle: "You've reached your weekly limit",
    notificationLimitsMessage: `Don't worry - it resets on ${date}!`,
  });
});
