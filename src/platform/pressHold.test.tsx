import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { holdPresses } from './pressHold';
import { Switch } from './Switch';
import { touchObserver } from './touches';

const setScreenReader = (isOn: boolean) =>
  jest.mocked(AccessibilityInfo.addEventListener).mock.calls.forEach(([, listener]) => listener(isOn));

const isDropped = () => touchObserver.onStartShouldSetResponderCapture();

beforeEach(() => {
  jest.useFakeTimers();
  setScreenReader(false);
});
afterEach(() => jest.useRealTimers());

test('after something has opened, no press counts for a moment, unless a screen reader makes it', async () => {
  const onValueChange = jest.fn();
  await render(<Switch onValueChange={onValueChange} testID="switch" />);
  const turn = () => fireEvent(screen.getByTestId('switch'), 'valueChange', true);

  expect(isDropped()).toBe(false);
  holdPresses();
  jest.advanceTimersByTime(350);
  expect(isDropped()).toBe(true);
  await turn();
  expect(onValueChange).not.toHaveBeenCalled();
  await act(() => setScreenReader(true));
  expect(isDropped()).toBe(false);
  await turn();
  expect(onValueChange).toHaveBeenCalledTimes(1);

  setScreenReader(false);
  jest.advanceTimersByTime(100);
  expect(isDropped()).toBe(false);
});
