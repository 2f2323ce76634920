/*
 * Checks that useWaiting starts its task once while it is pending, and accepts a new run after the
 * task has rejected.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useWaiting } from './useWaiting';

test('a page is requested once at a time, and again after a failure', async () => {
  const requests: { fail: () => void }[] = [];
  const load = jest.fn(() => new Promise((_, reject) => requests.push({ fail: () => reject(new Error('offline')) })));
  const { result } = await renderHook(() => useWaiting(load));

  // Both calls come before a render, so isWaiting is still false for the second one; the ref in
  // useWaiting is what stops it.
  await act(async () => {
    result.current.run();
    result.current.run();
  });
  expect([load.mock.calls.length, result.current.isWaiting]).toEqual([1, true]);

  await act(async () => requests[0]?.fail());
  expect(result.current).toMatchObject({ isWaiting: false, hasSucceeded: false });

  await act(async () => result.current.run());
  expect(load).toHaveBeenCalledTimes(2);
});
