import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { deviceTimezone, wallClockAt, formatOffset, zoneOffset } from './zones';

dayjs.extend(utc);

/** Milliseconds since 1970, as a number or written out, or a date. */
export type PointInTime = number | string | Date;

export function toInstant(date: PointInTime): number {
  if (typeof date === 'string') return /^-?\d+$/.test(date) ? Number(date) : Number.NaN;
  return Number(date);
}

function formatInZone(date: PointInTime, zone: string, pattern: string): string {
  const instant = toInstant(date);
  // The library's own offsets go by way of the device's zone, and are an hour off around a change of its clocks.
  const offset = formatOffset(zoneOffset(instant, zone));
  const withOffset = pattern.replaceAll('ZZ', `[${offset.replace(':', '')}]`).replaceAll('Z', `[${offset}]`);
  return dayjs.utc(wallClockAt(instant, zone)).format(withOffset);
}

export function convertToDisplayDate(date: PointInTime): string {
  return formatInZone(date, deviceTimezone(), 'YYYY-MM-DD HH:mm:00');
}

export function convertToDisplayDateWithTimezone(
  date: PointInTime,
  timezone?: string,
  pattern = 'DD MMM YYYY, hh:mm A',
): string {
  return formatInZone(date, timezone || deviceTimezone(), pattern);
}

export function convertToDisplayDateWithoutTimestamp(
  date: PointInTime,
  timezone?: string,
  pattern = 'DD MMM YYYY',
): string {
  return convertToDisplayDateWithTimezone(date, timezone, pattern);
}
