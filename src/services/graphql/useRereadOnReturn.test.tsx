/*
 * Runs `useRereadOnReturn` with a real queue and fake timers, counting calls of `refetch`. One
 * queue serves an unloaded screen first, then two loaded ones, so the count carries over from step
 * to step.
 */
import { renderHook } from '@testing-library/react-native';
import { returnToApp } from '@test/returnToApp';
import { ApolloProvider } from './ApolloClient';
import { createQueue } from './queue';
import { useRereadOnReturn } from './useRereadOnReturn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

test('what shows is read again after each return, at most once in half a minute', async () => {
  const refetch = jest.fn(() => Promise.resolve());
  const queue = createQueue({ refetch });
  const reads = async () => {
    // Advancing by 0 ms lets due timers and pending promises run before the count is taken.
    await pass(0);
    return refetch.mock.calls.length;
  };
  const show = (isLoaded: boolean) => renderHook(() => useRereadOnReturn(queue, isLoaded), { wrapper: ApolloProvider });

  const loading = await show(false);
  await pass(60);
  await returnToApp(0);
  expect(await reads()).toBe(0);
  await loading.unmount();

  // The records were loaded before the return.
  const screens = [await show(true), await show(true)];
  expect(await reads()).toBe(1);
  await pass(10);
  await returnToApp(0);
  await returnToApp(0);
  expect(await reads()).toBe(1);
  await pass(20);
  // 30 seconds after the first read, the four requests held back (two returns, two screens) end in
  // one read.
  expect(await reads()).toBe(2);
  await pass(300);
  expect(await reads()).toBe(2);

  for (const screen of screens) await screen.unmount();
  await returnToApp(0);
  expect(await reads()).toBe(2);
});
