/*
 * Checks the rows of `calendarUntil` for a span of 90 days that crosses a new year and a leap day.
 */
import { calendarUntil } from './calendarDays';

test('the calendar holds every month of the span, in weeks from Sunday', () => {
  const { firstDay, rows } = calendarUntil('2024-03-28', 90);
  expect(firstDay).toBe('2023-12-29');
  expect(rows.flatMap((row) => (row.week ? [] : [row.title]))).toEqual([
    'December 2023',
    'January 2024',
    'February 2024',
    'March 2024',
  ]);
  // The space matters: a title's key is just "2024-02", while weeks have an index after it, like
  // "2024-02 0".
  const february = rows.filter(({ key }) => key.startsWith('2024-02 ')).map(({ week }) => week);
  // February 2024 starts on a Thursday, so 4 empty places and 29 days fill 5 rows.
  expect(february.map((week) => week?.filter(Boolean).length)).toEqual([3, 7, 7, 7, 5]);
  expect(february[0]?.slice(3)).toEqual([undefined, '2024-02-01', '2024-02-02', '2024-02-03']);
  expect(february.at(-1)?.slice(3, 6)).toEqual(['2024-02-28', '2024-02-29', undefined]);
});
