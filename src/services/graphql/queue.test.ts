/*
 * Checks, with fake timers, that a queue runs its requests one at a time and stops waiting for an
 * unanswered one after 15 seconds.
 */
import { createQueue } from './queue';

test('a request waits for the one before it, be it refused or never answered', async () => {
  jest.useFakeTimers();
  const queue = createQueue();
  const refused = queue(() => new Promise((_, reject) => setTimeout(reject, 1000, 'Not today'))).catch(String);
  const swallowed = jest.fn(() => new Promise(() => {}));
  const last = jest.fn(async () => {});
  void queue(swallowed);
  void queue(last);

  await jest.advanceTimersByTimeAsync(999);
  expect(swallowed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await refused).toBe('Not today');
  // The second request started at 1000 ms and it is now 15,999 ms, one short of its 15 seconds.
  expect([swallowed.mock.calls.length, last.mock.calls.length]).toEqual([1, 0]);
  await jest.advanceTimersByTimeAsync(1);
  expect(last).toHaveBeenCalled();
  jest.useRealTimers();
});
