import { HOUR } from '@/core/durations';
import type { WallClock } from '../../dates/zones';

const count = (length: number) => Array.from({ length }, (_, value) => value);
const twoDigits = (value: number) => String(value).padStart(2, '0');

function partOf(
  type: Intl.DateTimeFormatPartTypes,
  clock: Intl.DateTimeFormat,
  wallClock: WallClock,
): string | undefined {
  return clock.formatToParts(wallClock).find((part) => part.type === type)?.value;
}

/** Localized labels for the date wheels. `WallClock` values encode local time as UTC, so they are formatted in UTC. */
export function getWheelLabels(locale: string) {
  const day = new Intl.DateTimeFormat(locale, { weekday: 'short', day: 'numeric', month: 'short', timeZone: 'UTC' });
  const clock = new Intl.DateTimeFormat(locale, { hour: 'numeric', timeZone: 'UTC' });
  const morning = partOf('dayPeriod', clock, 9 * HOUR);
  const afternoon = partOf('dayPeriod', clock, 21 * HOUR);
  const dayPeriods =
    morning && afternoon
      ? [
          { value: 0, label: morning },
          { value: 12, label: afternoon },
        ]
      : undefined;
  return {
    day: (wallClock: WallClock) => day.format(wallClock),
    /** AM and PM; undefined for 24-hour locales. */
    dayPeriods,
    // Always 24 rows, so scrolling past noon switches between AM and PM.
    hours: count(24).map((value) => ({ value, label: dayPeriods ? String(value % 12 || 12) : twoDigits(value) })),
    minutes: count(60).map((value) => ({ value, label: twoDigits(value) })),
  };
}
