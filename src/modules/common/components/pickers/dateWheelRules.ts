import { instantOfWallClock, wallClockAt, type WallClock } from '../../dates/zones';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export type Range = { earliest: number; latest: number };

export const within = ({ earliest, latest }: Range, instant: number) => Math.min(latest, Math.max(earliest, instant));

const startOfDay = (shown: WallClock) => Math.floor(shown / DAY) * DAY;

/** The parts of a clock time that the columns turn one by one. */
export const partsOf = (shown: WallClock) => ({
  day: startOfDay(shown),
  hour: Math.floor((shown - startOfDay(shown)) / HOUR),
  minute: Math.floor((shown % HOUR) / MINUTE),
});

export type Parts = ReturnType<typeof partsOf>;

/** The days that the wheel offers, each by its first moment. */
export function daysOf(range: Range, zone: string): WallClock[] {
  const first = startOfDay(wallClockAt(range.earliest, zone));
  const last = startOfDay(wallClockAt(range.latest, zone));
  return Array.from({ length: (last - first) / DAY + 1 }, (_, index) => first + index * DAY);
}

/** The moment that the columns mean after one of them was turned. It can't leave the range. */
export function turn(instant: number, change: Partial<Parts>, zone: string, range: Range): number {
  const { day, hour, minute } = { ...partsOf(wallClockAt(instant, zone)), ...change };
  return within(range, instantOfWallClock(day + hour * HOUR + minute * MINUTE, zone, instant));
}
