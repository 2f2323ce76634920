import dayjs from 'dayjs';

const numericDate = new Intl.DateTimeFormat(undefined, { timeZone: 'UTC' });

/** The date on the device's calendar, as "2026-03-05". A date without time is that local day. */
export function localDay(date: string): string {
  const parsed = dayjs(date);
  return parsed.isValid() ? parsed.format('YYYY-MM-DD') : date;
}

/** The local day in the device's format, such as "3/5/2026". A text that is no date is shown as it is. */
export function formatWalletDate(date: string): string {
  // A date without time is parsed as midnight in UTC, and formatted there.
  const midnight = Date.parse(localDay(date));
  return Number.isNaN(midnight) ? date : numericDate.format(midnight);
}
