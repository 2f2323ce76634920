/*
 * Turns the facts about a notification into at most one alert. chooseAlert picks it, and nothing
 * is rendered if it picks none.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';
import { chooseAlert, type NotifyFacts } from './notifyRules';
import { getNotificationLimitsMessage } from './notifyTexts';

/**
 * The keys must match the names that chooseAlert returns, apart from "limit", whose texts depend
 * on the error.
 */
const linkAlerts = {
  inactive: { type: 'warning', key: 'NotifySubscribers:subscribers.inActiveAlert' },
  redirect: { type: 'info', key: 'NotifySubscribers:subscribers.expressLinkAlert' },
} as const;

/** What the creator should know before sending, if anything. */
export function NotifyAlerts({ facts }: { facts: NotifyFacts }) {
  const { t } = useTranslation();
  const alert = chooseAlert(facts);
  if (!alert) return null;
  if (alert === 'limit') {
    const texts = getNotificationLimitsMessage(t, facts.limitError);
    return <Alert type="info" title={texts.notificationLimitsTitle} message={texts.notificationLimitsMessage} />;
  }
  // Each key is a prefix: "inactive" reads the texts inActiveAlertTitle and inActiveAlertMessage.
  const { type, key } = linkAlerts[alert];
  return <Alert type={type} title={t(`${key}Title`)} message={t(`${key}Message`)} />;
}
