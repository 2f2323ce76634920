/*
 * Tests the undo window with fake timers, directly on the store. All tests share the one store and
 * use link 1, so each has to end with that entry gone; otherwise the next `schedule` would do
 * nothing.
 */
import { AppState } from 'react-native';
import { accountChanged, sessionEnded } from '@/core/session/events';
import { PendingSendStore, UNDO_WINDOW_MS } from './PendingSendStore';

const { schedule, undo } = PendingSendStore.getState();
const send = jest.fn(() => Promise.resolve());

beforeEach(() => {
  jest.useFakeTimers();
  send.mockClear();
});
afterEach(() => jest.useRealTimers());

// The undo comes at 1500 ms and the second window runs from there to 4500. At 4499 the first wait
// has long ended, but its entry was replaced, so nothing is sent. The repeated `schedule` is
// ignored because the link is already pending.
test('a send after an undo gets a full window of its own, and goes out once', async () => {
  schedule(1, send);
  await jest.advanceTimersByTimeAsync(UNDO_WINDOW_MS / 2);
  undo(1);
  schedule(1, send);
  schedule(1, send);
  await jest.advanceTimersByTimeAsync(UNDO_WINDOW_MS - 1);
  expect(send).not.toHaveBeenCalled();
  await jest.runAllTimersAsync();
  expect(send).toHaveBeenCalledTimes(1);
});

test('leaving the app sends at once, but the notification centre leaves the time to undo', async () => {
  const addListener = jest.spyOn(AppState, 'addEventListener');
  schedule(1, send);
  // The listener registered last belongs to the wait just scheduled. Calling it by hand stands for
  // a change of the app's state.
  const listener = addListener.mock.lastCall?.[1];
  listener?.('inactive');
  await jest.advanceTimersByTimeAsync(0);
  expect(send).not.toHaveBeenCalled();
  listener?.('background');
  await jest.advanceTimersByTimeAsync(0);
  expect(send).toHaveBeenCalledTimes(1);
});

test.each(Object.entries({ sessionEnded, accountChanged }))('%s cancels the send', async (_name, event) => {
  schedule(1, send);
  await event.emit();
  await jest.runAllTimersAsync();
  expect(send).not.toHaveBeenCalled();
});
