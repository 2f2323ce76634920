/*
 * Tests `DateInput` through the screen: each case opens the sheet by pressing the field, and most
 * then scroll wheels and check what is shown or what `onChange` received. The clock is faked, so
 * wheels settle only when a test advances the timers or presses "Save". Expected instants are
 * written in UTC, while the field shows London time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { LocaleProvider } from '@/core/locale';
import { ActionSheetStage } from '../actionSheet/ActionSheetStage';
import { DateInput } from './DateInput';
import { rowHeight } from './Wheel';

/**
 * The Z makes the text UTC, whatever zone the tests run in.
 */
const at = (text: string) => Date.parse(`${text}Z`);

beforeEach(() => {
  jest.useFakeTimers({ now: at('2027-03-20T10:00') });
});

/**
 * `props` are spread last, so a test can override the time zone.
 */
async function renderField(props: ComponentProps<typeof DateInput>) {
  const onChange = jest.fn();
  await render(
    <LocaleProvider>
      <DateInput timezone="Europe/London" onChange={onChange} {...props} />
      <ActionSheetStage />
    </LocaleProvider>,
  );
  return onChange;
}

/**
 * Only starts a turn: the wheel waits for its settle delay before it selects the row. Row 4 lies
 * at 4 * 40 = 160.
 */
async function turnWheel(wheel: string, row: number) {
  const list = screen.getByLabelText(wheel).children[0];
  if (!list || typeof list === 'string') throw new Error(`no wheel "${wheel}"`);
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { y: row * rowHeight } } });
}

/**
 * 200 ms outlast the wheel's settle delay of 120 ms, so the row is selected on return.
 */
async function scrollWheel(wheel: string, row: number) {
  await turnWheel(wheel, row);
  await act(() => jest.advanceTimersByTime(200));
}

// The days start at the faked today, 20 March, so row 13 is 2 April. London's clocks go forward on
// 28 March, which makes 09:30 there 08:30 in UTC.
it('keeps the wall-clock time when the selected day is past a daylight saving change', async () => {
  const onChange = await renderField({ date: at('2027-03-21T09:30') });
  await fireEvent.press(screen.getByText('21 Mar 2027, 09:30 AM'));
  await scrollWheel('Day', 13);
  expect(screen.getByText('02 Apr 2027, 09:30 AM')).toBeTruthy();
  await fireEvent.press(screen.getByText('Save'));
  expect(onChange).toHaveBeenCalledWith(at('2027-04-02T08:30'));
});

it('saves what the wheels show, even while two of them turn', async () => {
  const onChange = await renderField({ date: at('2027-03-21T09:30') });
  await fireEvent.press(screen.getByText('21 Mar 2027, 09:30 AM'));
  await turnWheel('Day', 4);
  await act(() => jest.advanceTimersByTime(60));
  await turnWheel('Hour', 11);
  await act(() => jest.advanceTimersByTime(60));
  // Only 60 of the 120 ms have passed since the hour wheel's scroll, so the press itself must make
  // it settle.
  await fireEvent.press(screen.getByText('Save'));
  expect(onChange).toHaveBeenCalledWith(at('2027-03-24T11:30'));
});

// The selection starts at `minDate`, 12:00 on 25 March. Row 3 asks for 03:00 that day, which is
// out of range.
it('snaps back from a time before minDate, and saves what it shows', async () => {
  const onChange = await renderField({ minDate: at('2027-03-25T12:00') });
  await fireEvent.press(screen.getByText('Select date and time'));
  await scrollWheel('Hour', 3);
  expect(screen.getByLabelText('Hour')).toHaveAccessibilityValue({ text: '12' });
  await fireEvent.press(screen.getByText('Save'));
  expect(onChange).toHaveBeenCalledWith(at('2027-03-25T12:00'));
});

it('starts at the current time without a date, even if minDate is earlier', async () => {
  await renderField({ date: 0, minDate: at('2027-03-10T08:00') });
  await fireEvent.press(screen.getByText('Select date and time'));
  expect(screen.getByLabelText('Day')).toHaveAccessibilityValue({ text: 'Sat, Mar 20' });
  // Row 0 is the day of `minDate`, ten days before the starting row. 10:00 on that day is after
  // 08:00, so the time is kept.
  await scrollWheel('Day', 0);
  expect(screen.getByText('10 Mar 2027, 10:00 AM')).toBeTruthy();
});

it('saves the current time if the selected one has passed meanwhile', async () => {
  const onChange = await renderField({});
  await fireEvent.press(screen.getByText('Select date and time'));
  // The selection stays at 10:00:00 while the clock moves on to 10:01:30.
  await act(() => jest.advanceTimersByTime(90_000));
  await fireEvent.press(screen.getByText('Save'));
  expect(onChange).toHaveBeenCalledWith(at('2027-03-20T10:01:30'));
});

it('discards an unsaved selection, and can reopen', async () => {
  const onChange = await renderField({ date: at('2027-03-21T09:30') });
  await fireEvent.press(screen.getByText('21 Mar 2027, 09:30 AM'));
  await scrollWheel('Day', 3);
  await fireEvent.press(screen.getByTestId('action-sheet-wrapper-view', { includeHiddenElements: true }));
  // The field can only be found by this text if it shows the original date again, not the
  // discarded draft.
  await fireEvent.press(screen.getByText('21 Mar 2027, 09:30 AM'));
  expect(screen.getByText('Save')).toBeOnTheScreen();
  expect(onChange).not.toHaveBeenCalled();
});
