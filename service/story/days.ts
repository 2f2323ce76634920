/** A calendar day as YYYY-MM-DD, without a time zone. Can be compared and sorted as a string. */
export type Day = string;

/** In milliseconds. */
export const MINUTE = 60 * 1000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const formats = new Map<string, Intl.DateTimeFormat>();

/** The day that an instant falls on in a time zone. */
export function dayOf(instant: Date | string, timeZone: string): Day {
  const format =
    formats.get(timeZone) ??
    new Intl.DateTimeFormat('en-CA', { timeZone, year: 'numeric', month: '2-digit', day: '2-digit' });
  formats.set(timeZone, format);
  return format.format(new Date(instant));
}

const noonOf = (day: Day) => new Date(`${day}T12:00:00Z`);

export const addDays = (day: Day, days: number): Day =>
  new Date(noonOf(day).getTime() + days * DAY).toISOString().slice(0, 10);

export const daysBetween = (start: Day, end: Day): number =>
  Math.round((noonOf(end).getTime() - noonOf(start).getTime()) / DAY);

/** Every day from the first to the last, both included. */
export const daysFrom = (start: Day, end: Day): Day[] =>
  Array.from({ length: Math.max(0, daysBetween(start, end) + 1) }, (_, index) => addDays(start, index));

/** 0 is Sunday. */
export const weekdayOf = (day: Day): number => noonOf(day).getUTCDay();

export const isDay = (text: string): boolean =>
  /^\d{4}-\d{2}-\d{2}$/.test(text) && !Number.isNaN(noonOf(text).getTime());

export const laterOf = (one: Day, other: Day): Day => (one > other ? one : other);
export const earlierOf = (one: Day, other: Day): Day => (one < other ? one : other);
