import { AppState, type AppStateStatus } from 'react-native';
import { fetchUpdate, restartIntoUpdate } from '@/platform/appUpdates';
import { followAppUpdates } from './followAppUpdates';

jest.mock('@/platform/appUpdates', () => ({ fetchUpdate: jest.fn(), restartIntoUpdate: jest.fn() }));

const MINUTE = 60_000;

test('an update is fetched on foregrounding, and applied only after a long absence', async () => {
  jest.useFakeTimers();
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: jest.fn() };
  });
  const leaveFor = async (minutes: number) => {
    for (const state of ['inactive', 'background'] as const) listeners.forEach((listener) => listener(state));
    jest.advanceTimersByTime(minutes * MINUTE);
    for (const state of ['inactive', 'active'] as const) listeners.forEach((listener) => listener(state));
    await jest.advanceTimersByTimeAsync(0);
  };
  followAppUpdates();

  jest.mocked(fetchUpdate).mockRejectedValueOnce(new Error('offline')).mockResolvedValue(true);
  await leaveFor(60);
  await leaveFor(60);
  await leaveFor(1);
  expect(fetchUpdate).toHaveBeenCalledTimes(2);
  expect(restartIntoUpdate).not.toHaveBeenCalled();

  await leaveFor(60);
  expect(restartIntoUpdate).toHaveBeenCalledTimes(1);
});
