import { AppRegistry } from 'react-native';
import { splashScreen } from '@/platform/splashScreen';

// With inline requires, a call at the top of the splash screen's own module would only run when it is hidden.
test('the entry keeps the launch screen up before anything can render', async () => {
  const keep = jest.spyOn(splashScreen, 'keep');
  await import('../../index');
  expect(AppRegistry.getAppKeys()).toContain('admin');
  expect(keep).toHaveBeenCalledTimes(1);
}, 60_000);
