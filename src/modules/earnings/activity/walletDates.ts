import dayjs from 'dayjs';

const numericDate = new Intl.DateTimeFormat();

/** The day on the device's calendar, as "2026-03-05". A text that is no date stays as it is. */
export function localDay(date: string): string {
  const parsed = dayjs(date);
  return parsed.isValid() ? parsed.format('YYYY-MM-DD') : date;
}

/** In the device's format, such as "3/5/2026". A date without time is that local day. */
export function formatWalletDate(date: string): string {
  const parsed = dayjs(date);
  return parsed.isValid() ? numericDate.format(parsed.toDate()) : date;
}
