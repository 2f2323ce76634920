const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Reading a clock "as if it stood in UTC" turns it into a number, which can be compared and formatted like any other. */
export type WallClock = number;

const clocks = new Map<string, Intl.DateTimeFormat | undefined>();

function clockOf(zone: string): Intl.DateTimeFormat | undefined {
  if (!clocks.has(zone)) clocks.set(zone, buildClock(zone));
  return clocks.get(zone);
}

function buildClock(zone: string): Intl.DateTimeFormat | undefined {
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

export const isTimezone = (zone: string): boolean => clockOf(zone) !== undefined;

export function deviceTimezone(): string {
  return new Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
}

/** Minutes that the zone's clocks are ahead of UTC at that very moment; 0 for a name that no zone has. */
export function zoneOffset(instant: number, zone: string): number {
  const clock: Intl.DateTimeFormat | undefined = clockOf(zone);
  if (!clock || !Number.isFinite(instant)) return 0;
  const read: Partial<Record<Intl.DateTimeFormatPartTypes, number>> = {};
  for (const { type, value } of clock.formatToParts(instant)) read[type] = Number(value);
  const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = read;
  // Some engines call midnight 24 o'clock.
  const shown = Date.UTC(year, month - 1, day, hour % 24, minute, second);
  return Math.round((shown - instant) / MINUTE);
}

/** "+05:45" */
export function formatOffset(minutes: number): string {
  const digits = (value: number) => String(Math.trunc(value)).padStart(2, '0');
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : '+'}${digits(size / 60)}:${digits(size % 60)}`;
}

export function wallClockAt(instant: number, zone: string): WallClock {
  return instant + zoneOffset(instant, zone) * MINUTE;
}

/**
 * The moment at which the zone's clocks show this time. Clocks put forward skip an hour: a time in it counts on past the
 * change. Clocks put back show an hour twice: the first is meant, unless `like` names a moment on the other side.
 */
export function instantOfWallClock(shown: WallClock, zone: string, like?: number): number {
  const before = zoneOffset(shown - DAY, zone);
  const after = zoneOffset(shown + DAY, zone);
  const offsets = [before, after].filter((offset) => zoneOffset(shown - offset * MINUTE, zone) === offset);
  const kept = like === undefined ? undefined : offsets.find((offset) => offset === zoneOffset(like, zone));
  const offset = kept ?? offsets[0] ?? before;
  return shown - offset * MINUTE;
}
