import dayjs from 'dayjs';

const numericDate = new Intl.DateTimeFormat(undefined, { timeZone: 'UTC' });

/** The date on the device's calendar, as "2026-03-05". A date without time is that local day. */
export function localDay(date: string): string {
  const parsed = dayjs(date);
  return parsed.isValid() ? parsed.format('YYYY-MM-DD') : date;
}

/**
 * The local day in the device's format, such as "3/5/2026", or as `options` say. A text that is no date is shown as it is,
 * and a missing one as the fallback.
 */
export function formatWalletDate(
  date: string | null | undefined,
  options?: Intl.DateTimeFormatOptions,
  fallback = '',
): string {
  if (!date) return fallback;
  // A date without time is parsed as midnight in UTC, and formatted there.
  const midnight = Date.parse(localDay(date));
  if (Number.isNaN(midnight)) return date;
  const format = options ? new Intl.DateTimeFormat(undefined, { ...options, timeZone: 'UTC' }) : numericDate;
  return format.format(midnight);
}
