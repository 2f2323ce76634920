/*
 * Splits a duration into whole units, each taken from the remainder of the next larger one, and
 * pads counts to two digits.
 */
import { DAY, HOUR, MINUTE, SECOND } from '@/core/durations';

export type TimeLeft = { days: number; hours: number; minutes: number; seconds: number; isPast: boolean };

export function timeLeft(milliseconds: number): TimeLeft {
  // A past end shows zeros, not negative counts. `isPast` uses the unclamped value, and exactly 0
  // isn't past.
  const left = Math.max(0, milliseconds);
  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor((left % MINUTE) / SECOND),
    isPast: milliseconds < 0,
  };
}

export function prefixUnits(count: number): string {
  return count < 10 ? `0${count}` : String(count);
}
