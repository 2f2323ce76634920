/*
 * Walks through a whole pick in the rendered app: open the calendar from the range field, press
 * days, save, and find the new range in the field. Days are given as distances from today, so no
 * date is fixed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigate, renderApp } from '@test/renderApp';
import { convertDate } from './convertDate';

const daysAgo = (days: number) => dayjs().subtract(days, 'day');
const cell = (days: number) => screen.getByTestId(daysAgo(days).format('YYYY-MM-DD'));
const pressDay = (days: number) => fireEvent.press(cell(days));
const rangeField = (start: number, end: number) =>
  screen.findByRole('button', { name: `${convertDate(daysAgo(start))} to ${convertDate(daysAgo(end))}` });

test('picks the range of the analytics', async () => {
  await renderApp();
  await navigate(HomeTabRoutes.Analytics, undefined);
  await fireEvent.press(await rangeField(6, 0));

  const save = await screen.findByTestId('save');
  expect(save).toBeEnabled();
  // The range at the start runs from 6 days ago to today; the day before it is unchecked.
  expect([0, 6, 7].map((days) => cell(days).props.accessibilityState.checked)).toEqual([true, true, false]);

  // The first press starts a new range; an earlier day moves its start.
  await pressDay(2);
  // One picked day is a start without an end, which can't be saved.
  expect(save).toBeDisabled();
  await pressDay(4);
  screen.getByText(convertDate(daysAgo(4)));
  // The second press is judged by the first, although nothing renders in between.
  await act(() => [4, 3].forEach((days) => cell(days).props.onClick({})));
  // Had both presses been judged by the same start, day 3 would have closed a range from day 4
  // instead of standing alone.
  screen.getByText(convertDate(daysAgo(3)));
  await pressDay(1);
  await fireEvent.press(save);
  await rangeField(3, 1);
});
