/*
 * Tests what happens to changes, reads and the user's record when the app returns and another
 * account may have been selected elsewhere. The tests begin with `start`, which signs Theo in,
 * then hold or refuse requests through `controls`, alter his record at the service and call the
 * app's own listeners to imitate a return. The results are read from the requests sent, the
 * toasts, the user store and the cache.
 */
import { addEventListener, fetch as readNetInfo } from '@react-native-community/netinfo';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { GetSettingsDocument, SetNotificationsSettingsDocument, UpdateUserDocument } from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { selectedAccount } from '@test/switchAccount';
import type { Controls } from '../../../service/controls';
import { ApolloClientInstance as client } from '../graphql/ApolloClient';
import { createQueue } from '../graphql/queue';
import { refetchQuery } from '../graphql/refetch';
import { saveChange } from '../graphql/saveChange';
import { userQueue } from './userQueue';

const operation = 'setNotificationsSettings';
/**
 * Reads the uuid at the moment of the call, so a change made before the app has followed still
 * carries the former account's.
 */
const change = () =>
  saveChange(client, {
    mutation: SetNotificationsSettingsDocument,
    variables: { uuid: selectedAccount()?.uuid ?? '', enabled: true },
  });

const addAppStateListener = jest.spyOn(AppState, 'addEventListener');
/**
 * Calls each recorded listener, whichever event it was registered for. The spy also remembers
 * those from earlier tests, which is why `start` clears it before signing in.
 */
const setAppState = (state: 'active' | 'background') =>
  act(async () => addAppStateListener.mock.calls.forEach(([, listener]) => listener(state)));

/** Lets the requests that follow from a new account end. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

/** Theo, who has several accounts. */
async function start() {
  addAppStateListener.mockClear();
  const { service, toasts } = await startSignedIn('theo@example.com');
  // The hook does nothing; rendering it mounts the `SignedIn` wrapper.
  await renderHook(() => undefined, { wrapper: SignedIn });
  await waitFor(() => expect(selectedAccount()).toBeDefined());
  await settle();
  const { controls } = service;
  const theo = controls.world.people.userByEmail('theo@example.com');
  if (!theo) throw new Error('Theo is gone');
  // Alters the service's side only. The app learns of it from its next `GetUser`.
  const selectElsewhere = () => {
    theo.selectedAccount = theo.accounts.find(({ username }) => username === 'nightferry') ?? null;
  };
  return { controls, toasts, theo, selectElsewhere };
}

test.each([
  ['after', true],
  ['before', false],
])(
  'no change reaches an account that was selected elsewhere, even if it is due %s the return is known',
  async (_, isKnown) => {
    const { controls, toasts, selectElsewhere } = await start();
    const respond = controls.hold({ operation });
    // The second change waits for the first, whose response is held, so just one request goes out.
    const changes = [change(), change()];
    await waitFor(() => expect(controls.sent({ operation })).toHaveLength(1));

    await setAppState('background');
    selectElsewhere();
    // Freezes the clock a minute ahead. Where the return isn't reported as 'active', this gap and
    // the earlier 'background' are the only hints of it.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    const nameAccount = controls.hold({ operation: 'GetUser' });
    if (isKnown) await setAppState('active');
    changes.push(change());
    // The first change ends while the check is still held. Releasing the check then decides the
    // other two, which were made for the former account.
    const outcomes = await act(async () => {
      respond();
      await changes[0];
      nameAccount();
      return Promise.all(changes);
    });
    jest.mocked(Date.now).mockRestore();
    await settle();
    // The first was sent before the switch and has a result. The others resolve to an empty object
    // without a request, hence still one sent below.
    expect(outcomes).toEqual([expect.anything(), {}, {}]);
    expect(controls.sent({ operation })).toHaveLength(1);
    expect(toasts).toEqual([{ type: 'info', title: 'Switched to nightferry' }]);
  },
);

// After two refusals the change still succeeds; the three in the next test make it fail.
test.each([
  ['fails', (controls: Controls) => controls.refuse({ operation: 'GetUser', network: true, times: 2 })],
  ['hangs', (controls: Controls) => void controls.hold({ operation: 'GetUser' })],
])('a check that %s is repeated before a change fails', async (_, plan) => {
  const { controls, toasts } = await start();
  plan(controls);
  // `setImmediate` stays real, so that each fake second in the loop can be followed by a real turn
  // of the event loop in which responses arrive.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  await setAppState('active');
  let result: Awaited<ReturnType<typeof change>> | undefined;
  // Not awaited here, because it can't finish until the loop below has moved the fake clock.
  void change().then((saved) => (result = saved));
  for (let second = 0; second < 7; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    await new Promise((resolve) => setImmediate(resolve));
  }
  jest.useRealTimers();
  await waitFor(() => expect(result?.data).toBeDefined());
  expect(toasts).toEqual([]);
});

test('while nobody can say which account is selected, changes fail unsent; each asks again, as does the connection', async () => {
  const { controls, toasts, selectElsewhere } = await start();
  controls.refuse({ operation: 'GetUser', network: true, times: 3 });
  await setAppState('active');
  expect((await change()).data).toBeUndefined();
  expect(controls.sent({ operation })).toEqual([]);
  expect(toasts).toMatchObject([{ type: 'error' }]);
  // The three refusals are used up, so the check that this change starts gets its answer.
  expect((await change()).data).toBeDefined();

  controls.refuse({ operation: 'GetUser', network: true });
  selectElsewhere();
  await setAppState('active');
  const connected = await readNetInfo();
  // The refused check has left the app on the old account. Reporting a connection is what makes it
  // ask again.
  await act(async () => jest.mocked(addEventListener).mock.calls.forEach(([listener]) => listener(connected)));
  await settle();
  expect(selectedAccount()?.username).toBe('nightferry');
});

test('what was read for the former account doesn’t reach the next one’s cache', async () => {
  const { controls, selectElsewhere } = await start();
  const nameAccount = controls.hold({ operation: 'GetUser' });
  await setAppState('active');
  const settings = { query: GetSettingsDocument, variables: {} };
  void createQueue({ refetch: refetchQuery(settings) }).refresh(client);
  await waitFor(() => expect(controls.sent({ operation: 'GetSettings' })).toHaveLength(1));
  // Gives the settings time to arrive while the check is held, so they belong to the former
  // account.
  await settle();
  selectElsewhere();
  nameAccount();
  await waitFor(() => expect(selectedAccount()?.username).toBe('nightferry'));
  await settle();
  // `readQuery` gives null when the cache can't answer the query in full.
  expect(client.readQuery(settings)).toBeNull();
});

test('a return brings what has changed in the user’s record, and keeps a change that is pending', async () => {
  const { controls, theo } = await start();
  const user = () => UserStore.getState().user;
  const respond = controls.hold({ operation: 'UpdateUser' });
  const saving = saveChange(client, {
    mutation: UpdateUserDocument,
    variables: { input: { name: 'Theodor' } },
    queue: userQueue,
    optimisticUpdate: (cache) => cache.modify({ id: `User:${theo.id}`, fields: { realName: () => 'Theodor' } }),
    refetchOnSuccess: true,
  });
  // The service still has the old `realName`, since `UpdateUser` is held; only the optimistic
  // update has the new one.
  Object.assign(theo, { isEmailVerified: false, username: 'theo_renamed' });
  await setAppState('active');
  await waitFor(() => expect(controls.sent({ operation: 'UpdateUser' })).toHaveLength(1));
  expect(user()?.realName).toBe('Theodor');
  // From here the refetch on success can't get through, so it can't be what brings the new
  // username and flag.
  controls.refuse({ operation: 'GetUser', network: true, times: 9 });
  respond();
  await act(() => saving);
  expect(user()).toMatchObject({ isEmailVerified: false, username: 'theo_renamed', realName: 'Theodor' });
});
