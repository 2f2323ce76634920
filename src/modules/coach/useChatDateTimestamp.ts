/*
 * Gives the label for a message's time, and renders its component again when "Just now" runs out.
 */
import { useEffect, useState } from 'react';
import { MINUTE } from '@/core/durations';
import { useLocale } from '@/core/locale';
import { useTranslation } from '@/i18n/useTranslation';

/** "Just now" for a minute, then the time of day. */
export function useChatDateTimestamp(dateTime: Date): string {
  const { t } = useTranslation();
  const { locale } = useLocale();
  const [isRecent, setIsRecent] = useState(() => dateTime.getTime() > Date.now() - MINUTE);

  useEffect(() => {
    // An older message starts with its time of day and needs no timer.
    if (!isRecent) return;
    const timer = setTimeout(() => setIsRecent(false), MINUTE);
    // Stops the timer if the message goes away first.
    return () => clearTimeout(timer);
  }, [isRecent]);

  return isRecent ? t('CreatorCoachScreen:chat.recentlySentMessage') : formatDateTime(dateTime, locale);
}

function formatDateTime(dateTime: Date, languageTag: string): string {
  const parts = { hour: 'numeric', minute: 'numeric' } as const;
  const formatter = new Intl.DateTimeFormat(languageTag, parts);
  // Read from the formatter itself, as it names the zone that would be used. If that is unknown,
  // the time is shown in UTC.
  const { timeZone } = formatter.resolvedOptions();
  // Some devices don't know their time zone.
  const isUnknown = !timeZone || timeZone.toLowerCase() === 'etc/unknown';
  return (isUnknown ? new Intl.DateTimeFormat(languageTag, { ...parts, timeZone: 'UTC' }) : formatter).format(dateTime);
}
