/*
 * Checks that `holdPresses` drops presses that begin during the hold, on a `Pressable` and a
 * `Switch`, but not one that began earlier or comes from a screen reader. Fake timers move the
 * clock, and `counts` plays a whole touch to see whether `onPress` runs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Pressable } from './Pressable';
import { holdPresses } from './pressHold';
import { Switch } from './Switch';
import { touchObserver } from './touches';

/**
 * Reaches the listener that `pressHold.ts` registers on import, through the calls that the mock
 * has recorded.
 */
const setScreenReader = (isOn: boolean) =>
  jest.mocked(AccessibilityInfo.addEventListener).mock.calls.forEach(([, listener]) => listener(isOn));

const onPress = jest.fn();

/** Whether a press counts that begins now. */
async function counts() {
  onPress.mockClear();
  touchObserver.onStartShouldSetResponderCapture();
  await fireEvent.press(screen.getByTestId('button'));
  touchObserver.onTouchEnd();
  return onPress.mock.calls.length > 0;
}

beforeEach(() => {
  jest.useFakeTimers();
  setScreenReader(false);
});
afterEach(() => jest.useRealTimers());

test('after something has opened, no press that begins then counts for a moment, unless a screen reader makes it', async () => {
  const onValueChange = jest.fn();
  await render(
    <>
      <Pressable onPress={onPress} testID="button" />
      <Switch onValueChange={onValueChange} testID="switch" />
    </>,
  );
  const touch = () => fireEvent(screen.getByTestId('switch'), 'touchStart');
  const turn = () => fireEvent(screen.getByTestId('switch'), 'valueChange', true);

  expect(await counts()).toBe(true);
  // This touch begins before the hold, so the switch may still turn during it.
  await touch();
  holdPresses();
  await turn();
  expect(onValueChange).toHaveBeenCalledTimes(1);
  // 350 of the 400 ms have passed: still held.
  jest.advanceTimersByTime(350);
  expect(await counts()).toBe(false);
  await touch();
  await turn();
  expect(onValueChange).toHaveBeenCalledTimes(1);
  await act(() => setScreenReader(true));
  expect(await counts()).toBe(true);
  await turn();
  expect(onValueChange).toHaveBeenCalledTimes(2);

  // With the screen reader off, only time can end the hold: 350 + 100 = 450 ms, past 400.
  setScreenReader(false);
  jest.advanceTimersByTime(100);
  expect(await counts()).toBe(true);
});
