import dayjs from 'dayjs';
import { DAY } from '@/core/durations';
import { formatISO } from '../shared/formatISO';

/** Lengths in days. */
export const ONE_WEEK = 7;
export const ONE_MONTH = 28;
const THREE_MONTHS = 90;
const ONE_YEAR = 365;

/** Ranges that end today, by their length. */
export const dateRange = {
  WEEK: `${ONE_WEEK}`,
  MONTH: `${ONE_MONTH}`,
  THREE_MONTHS: `${THREE_MONTHS}`,
  YEAR: `${ONE_YEAR}`,
} as const;

/** The first and the last day, or a preset. */
export type AnalyticsRange = readonly [start: Date, end: Date] | (typeof dateRange)[keyof typeof dateRange];

/** A day of the device's calendar, like "2024-03-01". */
export type Day = string;

/** Today and the six days before. */
export const defaultDateRange = (): [start: Date, end: Date] => [dayjs().subtract(6, 'day').toDate(), new Date()];

type Gates = { showDateRange90Days: boolean; showDateRangeYear: boolean };

/**
 * How many days before today a range may start. A new account gets the days since its creation, but at least a week with
 * today.
 */
export function getRange({ createdAt, ...gates }: Gates & { createdAt: string | null | undefined }) {
  const span = longestSpan(gates);
  // Without a creation time the account counts as old.
  const age = dayjs().diff(createdAt ?? 0, 'day');
  return { maxRange: age < span ? Math.max(age + 1, 6) : span };
}

function longestSpan({ showDateRange90Days, showDateRangeYear }: Gates): number {
  if (showDateRange90Days) return THREE_MONTHS;
  return showDateRangeYear ? ONE_YEAR : ONE_MONTH;
}

/** The first and the last day, as the service takes them. */
export function getDateRange(range: AnalyticsRange): { start: Day; end: Day } {
  if (typeof range !== 'string') return { start: formatISO(range[0]), end: formatISO(range[1]) };
  // Only the week counts today as one of its days.
  const daysBack = range === dateRange.WEEK ? ONE_WEEK - 1 : Number(range);
  return { start: formatISO(dayjs().subtract(daysBack, 'day')), end: formatISO(Date.now()) };
}

/** Days from the start to the end: 0 for a single day. A preset gives its own number. */
export function numberOfDaysInRange(range: AnalyticsRange): number {
  if (typeof range === 'string') return Number(range);
  const { start, end } = getDateRange(range);
  // Both are parsed as UTC, so every day has 24 hours.
  return (Date.parse(end) - Date.parse(start)) / DAY;
}
