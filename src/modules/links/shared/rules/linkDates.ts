import { wallClockAt } from '@/modules/common';

/** The service's format for a redirect's end, in the redirect's time zone: "Tue Mar 05 2024 14:30:00 GMT+0100". */
export const dateTimeFormatWritten = 'ddd MMM DD YYYY HH:mm:ss [GMT]ZZ';

/** The wall-clock time in `zone` without an offset, to be reinterpreted in another zone: "2024-03-05T14:30:00". */
export function formatDateWithoutTimezone(seconds: number | string | null | undefined, zone: string): string {
  return new Date(wallClockAt(Number(seconds ?? 0) * 1000, zone)).toISOString().slice(0, 19);
}

type DateString = string | null | undefined;

/** Whether a link has a schedule that hasn't ended yet. */
export function isStartOrEndSet(scheduleStart: DateString, scheduleEnd: DateString): boolean {
  return scheduleEnd ? Date.now() < Date.parse(scheduleEnd) : Boolean(scheduleStart);
}
