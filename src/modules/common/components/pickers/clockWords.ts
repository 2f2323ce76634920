import type { WallClock } from '../../dates/zones';

const HOUR = 3_600_000;

const count = (length: number) => Array.from({ length }, (_, value) => value);
const twoDigits = (value: number) => String(value).padStart(2, '0');

function partOf(type: Intl.DateTimeFormatPartTypes, clock: Intl.DateTimeFormat, shown: WallClock): string | undefined {
  return clock.formatToParts(shown).find((part) => part.type === type)?.value;
}

/** How a locale writes days and times. Clock times are numbers as if in UTC, so they are read in UTC. */
export function clockWords(locale: string) {
  const day = new Intl.DateTimeFormat(locale, { weekday: 'short', day: 'numeric', month: 'short', timeZone: 'UTC' });
  const clock = new Intl.DateTimeFormat(locale, { hour: 'numeric', timeZone: 'UTC' });
  const morning = partOf('dayPeriod', clock, 9 * HOUR);
  const afternoon = partOf('dayPeriod', clock, 21 * HOUR);
  const halves =
    morning && afternoon
      ? [
          { value: 0, label: morning },
          { value: 12, label: afternoon },
        ]
      : undefined;
  return {
    day: (shown: WallClock) => day.format(shown),
    /** Nothing where the day has 24 hours. */
    halves,
    // All 24 either way: turning on past noon changes the half of the day.
    hours: count(24).map((value) => ({ value, label: halves ? String(value % 12 || 12) : twoDigits(value) })),
    minutes: count(60).map((value) => ({ value, label: twoDigits(value) })),
  };
}
