/*
 * Checks what reaches the help centre, and in which order, by reading the requests that the test
 * service received.
 */
import { startService } from '@test/service';
import { Intercom } from '../helpCentre/Intercom';
import { PushNotifications } from './PushNotifications';

/**
 * Resolves after the promise callbacks that are already queued have run.
 */
const flushPromises = () => new Promise(setImmediate);
const user = { email: 'maya@example.com', selectedAccount: { uuid: 'account', intercomHash: 'proof' } };

test('each token reaches the help centre once, however often `initialise` is called', async () => {
  const service = startService();
  PushNotifications.initialise();
  PushNotifications.initialise();
  const listener = jest.fn();
  const subscription = PushNotifications.addPushTokenListener(listener);
  PushNotifications.registerForRemoteNotifications();
  await flushPromises();
  subscription.remove();
  PushNotifications.registerForRemoteNotifications();
  await flushPromises();
  const tokens = service.controls.sent({ operation: 'POST /sink/help-centre' });
  // The listener was removed before the second registration, so it saw one token. The help centre
  // got both, once each: a second subscription from `initialise` would have made four.
  expect([listener.mock.calls.length, tokens.length]).toEqual([1, 2]);
});

test('the help centre ends up logged out, even if the log-in before it is still pending', async () => {
  const service = startService();
  // Neither log-in is awaited, so the token and the log-out are issued while they are pending. The
  // expected steps show that both still take effect after the log-in.
  void Intercom.setUser({ ...user, selectedAccount: { uuid: 'account', intercomHash: null } });
  void Intercom.setUser(user);
  Intercom.setPushToken('token');
  Intercom.logOut();
  await flushPromises();
  const steps = service.controls.sent({ operation: 'POST /sink/help-centre' }).map(({ body }) => body);
  const kinds = ['logOut', 'hash', 'logIn', 'update', 'pushToken', 'logOut'];
  expect(steps).toEqual(kinds.map((kind) => expect.objectContaining({ kind })));
  expect(steps[2]).toMatchObject({ userId: 'account', email: 'maya@example.com' });
});
