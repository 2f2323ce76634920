import { DAY, MINUTE } from '@/core/durations';

/** A local date and time, encoded as the timestamp it would have in UTC, so that it can be compared and formatted. */
export type WallClock = number;

const formatters = new Map<string, Intl.DateTimeFormat | undefined>();

function formatterFor(zone: string): Intl.DateTimeFormat | undefined {
  if (!formatters.has(zone)) formatters.set(zone, createFormatter(zone));
  return formatters.get(zone);
}

function createFormatter(zone: string): Intl.DateTimeFormat | undefined {
  try {
    return new Intl.DateTimeFormat('en-US', {
      timeZone: zone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
  } catch {
    return undefined;
  }
}

export const isTimezone = (zone: string): boolean => formatterFor(zone) !== undefined;

export function deviceTimezone(): string {
  return new Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
}

/** The zone's offset from UTC at that instant, in minutes; 0 for an unknown zone. */
export function zoneOffset(instant: number, zone: string): number {
  const formatter: Intl.DateTimeFormat | undefined = formatterFor(zone);
  if (!formatter || !Number.isFinite(instant)) return 0;
  const parts: Partial<Record<Intl.DateTimeFormatPartTypes, number>> = {};
  for (const { type, value } of formatter.formatToParts(instant)) parts[type] = Number(value);
  const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = parts;
  // Some engines format midnight as hour 24.
  const wallClock = Date.UTC(year, month - 1, day, hour % 24, minute, second);
  return Math.round((wallClock - instant) / MINUTE);
}

/** Formats an offset like "+05:45". */
export function formatOffset(minutes: number): string {
  const digits = (value: number) => String(Math.trunc(value)).padStart(2, '0');
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : '+'}${digits(size / 60)}:${digits(size % 60)}`;
}

export function wallClockAt(instant: number, zone: string): WallClock {
  return instant + zoneOffset(instant, zone) * MINUTE;
}

/**
 * Converts a wall-clock time in the zone to an instant. A time in the hour that daylight saving skips moves forward. In
 * the repeated hour the first occurrence wins, unless `reference` has the offset of the second.
 */
export function instantOfWallClock(wallClock: WallClock, zone: string, reference?: number): number {
  const before = zoneOffset(wallClock - DAY, zone);
  const after = zoneOffset(wallClock + DAY, zone);
  const offsets = [before, after].filter((offset) => zoneOffset(wallClock - offset * MINUTE, zone) === offset);
  const kept = reference === undefined ? undefined : offsets.find((offset) => offset === zoneOffset(reference, zone));
  const offset = kept ?? offsets[0] ?? before;
  return wallClock - offset * MINUTE;
}
