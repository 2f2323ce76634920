import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { DataDog } from '@/core/monitoring/DataDog';
import { EventTracking } from '@/eventTracking/EventTracking';
import { splashScreen } from '@/platform/splashScreen';
import { Authentication } from '@/services/authentication/Authentication';
import { signIn, startService } from '@test/service';
import { AppStateUtils } from './AppStateUtils';

test('steps that fail are reported by name, and the start goes on to its end', async () => {
  await signIn(startService());
  jest.spyOn(DataDog.trace, 'startSpan').mockRejectedValue(new Error('no room'));
  const authentication = jest.spyOn(Authentication, 'initialise').mockRejectedValue('a text');
  const hide = jest.spyOn(splashScreen, 'hide');
  const opened = jest.spyOn(EventTracking, 'trackEvent');
  const reported = jest.spyOn(CrashReporting, 'captureError');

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

  expect(hide).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  expect(hide).toHaveBeenCalledTimes(1);
});
