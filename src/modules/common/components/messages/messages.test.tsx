/*
 * Renders the error boundary and the countdown and checks what the user sees. The countdown runs
 * on a fake clock with a simulated app state, so a day passes at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';
import { ColorTokens } from '@/theme/ColorTokens';
import { CountdownTimer } from './CountdownTimer';
import { ErrorBoundary } from './ErrorBoundary';

afterEach(() => jest.useRealTimers());

test('a render error shows the error screen in the current color scheme, until the user restarts', async () => {
  // React logs errors that a boundary catches, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  useColorSchemeStore.setState({ colorScheme: 'dark' });
  // Lives outside the component, so that the remount after the restart reads the new value.
  let isBroken = true;
  function Screen() {
    if (isBroken) throw new Error('broken');
    return <Text>Links</Text>;
  }
  await render(<Screen />, { wrapper: ErrorBoundary });
  expect(screen.root).toHaveStyle({ backgroundColor: ColorTokens.container.dark });
  isBroken = false;
  await fireEvent.press(screen.getByText('Restart App'));
  expect(screen.getByText('Links')).toBeTruthy();
});

test('a countdown pauses in the background, catches up on return, and reports its end once', async () => {
  // Starting the clock at 0 makes the end time read as a duration: 1 day, 2 hours, 3 minutes and
  // 4.5 seconds.
  jest.useFakeTimers({ now: 0 });
  // The spy keeps the component's listener, which the next line calls in place of the system.
  const addListener = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} });
  const setAppState = (state: 'active' | 'background') => act(() => addListener.mock.lastCall?.[1](state));
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const onEndTime = jest.fn();
  await render(<CountdownTimer endTime={new Date('1970-01-02T02:03:04.500Z')} onEndTime={onEndTime} />);
  expect(screen.getByRole('timer')).toHaveTextContent('01DAY:02HOUR:03MIN:04SEC');

  await setAppState('background');
  // Leaves 1.5 seconds until the end. The callback count stays at 1, from mounting, because the
  // ticker is stopped.
  await wait(Date.parse('1970-01-02T02:03:03Z'));
  expect(onEndTime).toHaveBeenCalledTimes(1);
  await setAppState('active');
  expect(screen.getByRole('timer')).toHaveTextContent('00DAY:00HOUR:00MIN:01SEC');
  await wait(10_000);
  // The calls come from mounting, from the return with 1.5 seconds left, and from the ticks at 0.5
  // and -0.5 seconds. The rest of the 10 seconds adds none.
  expect(onEndTime.mock.calls.flat()).toEqual([false, false, false, true]);
});
