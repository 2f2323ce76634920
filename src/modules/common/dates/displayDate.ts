import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { deviceTimezone, wallClockAt, formatOffset, zoneOffset } from './zones';

dayjs.extend(utc);

/** A Unix timestamp in milliseconds (as a number or a numeric string), or a Date. */
export type PointInTime = number | string | Date;

export function toInstant(date: PointInTime): number {
  if (typeof date === 'string') return /^-?\d+$/.test(date) ? Number(date) : Number.NaN;
  return Number(date);
}

function formatInZone(date: PointInTime, zone: string, pattern: string): string {
  const instant = toInstant(date);
  // dayjs converts offsets through the device's zone, which is an hour off around its daylight saving changes.
  const offset = formatOffset(zoneOffset(instant, zone));
  const withOffset = pattern.replaceAll('ZZ', `[${offset.replace(':', '')}]`).replaceAll('Z', `[${offset}]`);
  return dayjs.utc(wallClockAt(instant, zone)).format(withOffset);
}

/** In the device's zone, to the minute. */
export const convertToDisplayDate = (date: PointInTime): string =>
  formatInZone(date, deviceTimezone(), 'YYYY-MM-DD HH:mm:00');

export function convertToDisplayDateWithTimezone(
  date: PointInTime,
  timezone?: string,
  pattern = 'DD MMM YYYY, hh:mm A',
): string {
  return formatInZone(date, timezone || deviceTimezone(), pattern);
}

export const convertToDisplayDateWithoutTimestamp = (
  date: PointInTime,
  timezone?: string,
  pattern = 'DD MMM YYYY',
): string => convertToDisplayDateWithTimezone(date, timezone, pattern);
