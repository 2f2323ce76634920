import dayjs from 'dayjs';
import { wallClockAt } from '@/modules/common';

/** How the service keeps the end of a redirect, in the redirect's own time zone: "Tue Mar 05 2024 14:30:00 GMT+0100". */
export const dateTimeFormatWritten = 'ddd MMM DD YYYY HH:mm:ss [GMT]ZZ';

/** What a clock in the zone shows at a moment, so that it can be read anew in another zone: "2024-03-05T14:30:00". */
export function formatDateWithoutTimezone(seconds: number | string | null | undefined, zone: string): string {
  return new Date(wallClockAt(Number(seconds ?? 0) * 1000, zone)).toISOString().slice(0, 19);
}

/** The day on the device's own calendar: "2024-03-05". */
export const formatISO = (date: Date | number): string => dayjs(date).format('YYYY-MM-DD');

type Moment = string | null | undefined;

/** Whether a link has a schedule that still matters: not one that is over. */
export function isStartOrEndSet(scheduleStart: Moment, scheduleEnd: Moment): boolean {
  return scheduleEnd ? Date.now() < Date.parse(scheduleEnd) : Boolean(scheduleStart);
}
