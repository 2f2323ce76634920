import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import type { Day } from './analyticsRange';

// Days are computed in UTC, where the clocks never change.
dayjs.extend(utc);

/** Seven places from Sunday to Saturday. Those of the neighbouring months are empty. */
export type Week = readonly (Day | undefined)[];

/** A month's title or one of its weeks. */
export type CalendarRow = { key: string; title: string; week?: undefined } | { key: string; week: Week };

/** `end` is missing until it has been picked. */
export type Selection = { start: Day; end?: Day };

/** The days that can be picked, and the rows of all their months. */
export function calendarUntil(today: Day, maxRange: number) {
  const firstDay = dayjs.utc(today).subtract(maxRange, 'day');
  const firstMonth = firstDay.startOf('month');
  const months = dayjs.utc(today).diff(firstMonth, 'month') + 1;
  const rows = Array.from({ length: months }, (_, index) => rowsOfMonth(firstMonth.add(index, 'month'))).flat();
  return { firstDay: firstDay.format('YYYY-MM-DD'), rows };
}

function rowsOfMonth(month: dayjs.Dayjs): CalendarRow[] {
  const key = month.format('YYYY-MM');
  const emptyPlaces = month.day();
  const length = month.daysInMonth();
  const weeks = Array.from({ length: Math.ceil((emptyPlaces + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (__, place) => {
      const date = week * 7 + place - emptyPlaces + 1;
      return date < 1 || date > length ? undefined : `${key}-${String(date).padStart(2, '0')}`;
    }),
  );
  return [{ key, title: month.format('MMMM YYYY') }, ...weeks.map((week, index) => ({ key: `${key} ${index}`, week }))];
}

/** The first press starts a range, the second ends it, unless it is before the start. */
export const pickDay = ({ start, end }: Selection, day: Day): Selection =>
  end !== undefined || day < start ? { start: day } : { start, end: day };
