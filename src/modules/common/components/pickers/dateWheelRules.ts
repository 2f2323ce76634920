import { DAY, HOUR, MINUTE } from '@/core/durations';
import { instantOfWallClock, wallClockAt, type WallClock } from '../../dates/zones';

export type Range = { earliest: number; latest: number };

export const clampToRange = ({ earliest, latest }: Range, instant: number) =>
  Math.min(latest, Math.max(earliest, instant));

const startOfDay = (wallClock: WallClock) => Math.floor(wallClock / DAY) * DAY;

/** Splits a wall-clock time into one value per wheel. */
export const partsOf = (wallClock: WallClock) => ({
  day: startOfDay(wallClock),
  hour: Math.floor((wallClock - startOfDay(wallClock)) / HOUR),
  minute: Math.floor((wallClock % HOUR) / MINUTE),
});

export type Parts = ReturnType<typeof partsOf>;

/** The selectable days, each as its wall-clock midnight. */
export function daysOf(range: Range, zone: string): WallClock[] {
  const first = startOfDay(wallClockAt(range.earliest, zone));
  const last = startOfDay(wallClockAt(range.latest, zone));
  return Array.from({ length: (last - first) / DAY + 1 }, (_, index) => first + index * DAY);
}

/** The timestamp after one wheel has changed, clamped to the range. */
export function applyWheelChange(instant: number, change: Partial<Parts>, zone: string, range: Range): number {
  const { day, hour, minute } = { ...partsOf(wallClockAt(instant, zone)), ...change };
  return clampToRange(range, instantOfWallClock(day + hour * HOUR + minute * MINUTE, zone, instant));
}
