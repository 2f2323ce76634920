import { startService } from '@test/service';
import { Intercom } from '../helpCentre/Intercom';
import { PushNotifications } from './PushNotifications';

const settle = () => new Promise(setImmediate);
const user = { email: 'maya@example.com', selectedAccount: { uuid: 'account', intercomHash: 'proof' } };

test('each token reaches the help centre once, however often somebody signs in', async () => {
  const service = startService();
  PushNotifications.initialise();
  PushNotifications.initialise();
  const heard = jest.fn();
  const subscription = PushNotifications.addPushTokenListener(heard);
  PushNotifications.registerForRemoteNotifications();
  await settle();
  subscription.remove();
  PushNotifications.registerForRemoteNotifications();
  await settle();
  const tokens = service.controls.sent({ operation: 'POST /sink/help-centre' });
  expect([heard.mock.calls.length, tokens.length]).toEqual([1, 2]);
});

test('the help centre knows nobody after a log-out, also when the log-in before it is still under way', async () => {
  const service = startService();
  void Intercom.setUser({ ...user, selectedAccount: { uuid: 'account', intercomHash: null } });
  void Intercom.setUser(user);
  Intercom.logOut();
  await settle();
  const steps = service.controls.sent({ operation: 'POST /sink/help-centre' }).map(({ body }) => body);
  const kinds = ['logOut', 'hash', 'logIn', 'update', 'logOut'];
  expect(steps).toEqual(kinds.map((kind) => expect.objectContaining({ kind })));
  expect(steps[2]).toMatchObject({ userId: 'account', email: 'maya@example.com' });
});
