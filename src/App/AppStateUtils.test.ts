import { signIn, startService } from '../../tools/jest/service';
import { CrashReporting } from '../core/monitoring/CrashReporting';
import { DataDog } from '../core/monitoring/DataDog';
import { EventTracking } from '../eventTracking/EventTracking';
import { splashScreen } from '../platform/splashScreen';
import { Authentication } from '../services/authentication/Authentication';
import { InAppInteractions } from '../services/review/InAppInteractions';
import { AppStateUtils } from './AppStateUtils';

jest.mock('../platform/splashScreen', () => ({ splashScreen: { hide: jest.fn() } }));

test('steps that fail are reported by name, and the start goes on to its end', async () => {
  await signIn(startService());
  jest.spyOn(DataDog.trace, 'startSpan').mockRejectedValue(new Error('no room'));
  jest.spyOn(InAppInteractions, 'storeAppStartup').mockRejectedValue('a text');
  const authentication = jest.spyOn(Authentication, 'initialise');
  const opened = jest.spyOn(EventTracking, 'trackEvent');
  const reported = jest.spyOn(CrashReporting, 'captureError');

  await AppStateUtils.onAppStartup();
  expect(authentication).toHaveBeenCalledTimes(1);
  expect(opened).toHaveBeenCalledWith('AppOpened');
  expect(reported.mock.calls.map(([error]) => String(error))).toEqual(
    expect.arrayContaining([
      'Error: Error initialising AppStartup: no room',
      'Error: Error initialising InAppInteractions: Unknown error',
    ]),
  );

  expect(splashScreen.hide).not.toHaveBeenCalled();
  await new Promise((resolve) => setTimeout(resolve, 550));
  expect(splashScreen.hide).toHaveBeenCalledTimes(1);
});
