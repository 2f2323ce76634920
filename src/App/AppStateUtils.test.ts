/*
 * Runs the whole start-up against the local service, once with failing steps and once with a
 * response that is held back.
 */
import { waitFor } from '@testing-library/react-native';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { DataDog } from '@/core/monitoring/DataDog';
import { EventTracking } from '@/eventTracking/EventTracking';
import { splashScreen } from '@/platform/splashScreen';
import { Authentication } from '@/services/authentication/Authentication';
import { signIn, startService } from '@test/service';
import { AppStateUtils } from './AppStateUtils';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('steps that fail are reported by name, and the start goes on to its end', async () => {
  startService();
  // One step rejects with an Error and the other with a bare string, to cover both ways of wording
  // the report: the first keeps its message, the second becomes 'Unknown error'.
  jest.spyOn(DataDog.trace, 'startSpan').mockRejectedValue(new Error('no room'));
  const authentication = jest.spyOn(Authentication, 'initialise').mockRejectedValue('a text');
  const hide = jest.spyOn(splashScreen, 'hide');
  const opened = jest.spyOn(EventTracking, 'trackEvent');
  const reported = jest.spyOn(CrashReporting, 'captureError');

  // Puts the splash screen's timeout under the test's control, while `setImmediate` and `nextTick`
  // stay real for asynchronous work that depends on them.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  await AppStateUtils.onAppStartup();
  expect(authentication).toHaveBeenCalledTimes(1);
  expect(opened).toHaveBeenCalledWith('AppOpened');
  expect(reported.mock.calls.map(([error]) => String(error))).toEqual(
    expect.arrayContaining([
      'Error: Error initialising app: no room',
      'Error: Error initialising Authentication: Unknown error',
    ]),
  );

  // Start-up has ended by now, but the splash screen stays for another 500 ms.
  expect(hide).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  expect(hide).toHaveBeenCalledTimes(1);
});

test('the start requests the user, and ends without waiting for the response', async () => {
  const service = startService();
  await signIn(service);
  service.controls.hold({ operation: 'GetUser' });
  await AppStateUtils.onAppStartup();
  // A null status means that the request was logged but not yet answered. The prefetch isn't
  // awaited, so its request may come after start-up has ended.
  await waitFor(() => expect(service.controls.sent({ operation: 'GetUser' })).toMatchObject([{ status: null }]));
}, 60_000);
