/*
 * Renders the user and onboarding providers around a small screen and follows them through
 * sign-in, sign-out, failed loads, onboarding and account switches. The screen shows the stored
 * username with a mount number, which tells a remount from a mere update, and hands the latest
 * context values to the tests through module variables. Listeners registered once for the whole
 * file write the session events to a shared log. That log, the mount count and the user store are
 * reset before each test.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { AppState, Text } from 'react-native';
import { CreateAccountDocument, SwitchAccountDocument } from '@/api/generated/operations';
import { accountChanged } from '@/core/session/events';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { UserStore, useUserStore } from '@/core/user/UserStore';
import { signIn, startService } from '@test/service';
import { Authentication } from '../authentication/Authentication';
import { AuthTokenStore } from '../authentication/AuthTokenStore';
import { ApolloClientInstance, ApolloProvider } from '../graphql/ApolloClient';
import { OnboardingContextProvider, useOnboardingContext } from './OnboardingContext';
import { OnboardingState } from './onboardingSteps';
import { UserContextProvider, useUserContext } from './UserContext';

let mounts = 0;
/** The username that was in the store when the latest screen's mount effect ran. */
let usernameAtMount: string | undefined;
let user: ReturnType<typeof useUserContext>;
let onboarding: ReturnType<typeof useOnboardingContext>;

function Screen() {
  const contexts = [useUserContext(), useOnboardingContext()] as const;
  // Without a dependency list this runs after every commit, so the tests call the functions of the
  // latest render, not stale ones.
  useLayoutEffect(() => {
    [user, onboarding] = contexts;
  });
  const name = useUserStore((state) => state.user?.username);
  // The initializer runs once per mount, so a rerender keeps its number and a remount takes the
  // next.
  const [mount] = useState(() => (mounts += 1));
  // Reads the store directly at mount time, to catch a previous user's data that a later render
  // would have replaced.
  useEffect(() => {
    usernameAtMount = UserStore.getState().user?.username ?? undefined;
  }, []);
  return <Text>{`${name ?? 'nobody'}, mount ${mount}`}</Text>;
}

const app = (
  <ApolloProvider>
    <UserContextProvider>
      <OnboardingContextProvider>
        <Screen />
      </OnboardingContextProvider>
    </UserContextProvider>
  </ApolloProvider>
);

/**
 * The spy still calls through. Its recorded listeners let a test play a return to the foreground
 * by calling them with "active".
 */
const addAppStateListener = jest.spyOn(AppState, 'addEventListener');
const appStateListeners = () => addAppStateListener.mock.calls.map(([, listener]) => listener);

const log: string[] = [];
// Records the store's username at the moment of the event, which shows whether sign-in is
// announced before the user has loaded.
UserStateEvents.onUserSignedIn.register(({ username }) => {
  log.push(`in: ${username}, store shows ${UserStore.getState().user?.username}`);
});
UserStateEvents.onUserSignedOut.register(() => void log.push('out'));
UserStateEvents.onOnboardingFinished.register(() => void log.push('onboarded'));
accountChanged.register(() => void log.push('other account'));

let service: ReturnType<typeof startService>;
beforeEach(async () => {
  service = startService();
  // Logging out may itself emit events, so the log is emptied only after it.
  await Authentication.logout();
  UserStore.setState({ user: null, isAccountAvailable: false });
  mounts = 0;
  log.length = 0;
});

test('the next user on the device sees nothing of the previous one; a token refresh or refetch remounts nothing', async () => {
  await signIn(service, 'maya@example.com');
  await render(app);
  expect(await screen.findByText(/^maya.*, mount 1$/)).toBeOnTheScreen();
  await waitFor(() => expect(user.hasSubscriberNotificationsFeatureAccess).toBe(true));
  expect(onboarding.onboardingState).toBe(OnboardingState.Complete);

  await act(async () => {
    const tokens = AuthTokenStore.getTokens();
    // A copy with the same values stands in for a token refresh: new tokens, same user.
    if (tokens) await AuthTokenStore.setTokens({ ...tokens });
    await user.reFetchUser();
  });
  expect(screen.getByText(/^maya.*, mount 1$/)).toBeOnTheScreen();

  await act(() => Authentication.logout());
  expect(await screen.findByText('nobody, mount 2')).toBeOnTheScreen();
  // The store was already empty when the second screen mounted, so nothing of maya was left to
  // read.
  expect(usernameAtMount).toBeUndefined();
  const { email, username } = service.controls.addCreator();
  await act(() => signIn(service, email));
  expect(await screen.findByText(`${username}, mount 3`)).toBeOnTheScreen();
  // Nothing stands between the first sign-in and "out", so neither the token refresh nor the
  // refetch counted as a new session.
  expect(log).toEqual([
    expect.stringMatching(/^in: maya.*, store shows undefined$/),
    'out',
    `in: ${username}, store shows undefined`,
  ]);
});

test('a user that fails to load can be refetched', async () => {
  service.controls.refuse({ operation: 'GetUser', message: 'Out of order' });
  await signIn(service);
  await render(app);
  await waitFor(() => expect(user.hasFailedToLoadUser).toBe(true));
  // Without a user it can't be told whether onboarding is needed, so the state is Unknown rather
  // than Incomplete.
  expect(onboarding.onboardingState).toBe(OnboardingState.Unknown);

  await act(() => user.reFetchUser());
  expect(await screen.findByText(/^maya/)).toBeOnTheScreen();
  expect(user.hasFailedToLoadUser).toBe(false);
});

test('whether subscribers can be notified is asked again after a failure', async () => {
  // Both requests made after sign-in fail, which leaves the feature off until something prompts a
  // third.
  service.controls.refuse({ operation: 'followersAreEnabled', times: 2 });
  await signIn(service);
  await render(app);
  const asked = () => service.controls.sent({ operation: 'followersAreEnabled' });
  await waitFor(() => expect(asked()).toHaveLength(2));
  expect(user.hasSubscriberNotificationsFeatureAccess).toBe(false);
  await act(async () => appStateListeners().forEach((listener) => listener('active')));
  await waitFor(() => expect(user.hasSubscriberNotificationsFeatureAccess).toBe(true));
  // Two refused requests and the one that the return to the foreground caused.
  expect(asked()).toHaveLength(3);
});

test('a new user stays in onboarding until it is finished', async () => {
  // This creator can sign in but has no account yet, which is what puts a user into onboarding.
  const { email, username } = service.controls.addCreator({ story: 'empty' });
  await signIn(service, email);
  await render(app);
  await screen.findByText(new RegExp(`^${username}`));
  expect(onboarding.onboardingState).toBe(OnboardingState.Incomplete);
  expect(UserStore.getState().isAccountAvailable).toBe(false);

  const account = { email, username, verticals: ['tech', ''], verticalsVersion: 2, verticalsOther: '' };
  await act(async () => {
    // The mutation goes straight to the service, so the store learns of the account only through
    // the refetch after it.
    await ApolloClientInstance.mutate({ mutation: CreateAccountDocument, variables: { account } });
    await user.reFetchUser();
  });
  // The account now exists, so the category step is done, but onboarding stays open until it is
  // finished explicitly.
  expect(onboarding).toMatchObject({
    onboardingState: OnboardingState.Incomplete,
    completedOnboardingSteps: { verticalSelection: true, appearanceSelection: false },
  });
  await act(() => onboarding.finishOnboarding());
  expect(onboarding.onboardingState).toBe(OnboardingState.Complete);
  // Skips the sign-in entry. Getting a first account isn't logged as a change to another account.
  expect(log.slice(1)).toEqual(['onboarded']);

  // Such as when the account was deleted on the web.
  const owner = UserStore.getState().user;
  // Losing the selected account, unlike gaining the first one, does count as a change.
  await act(() => UserStore.getState().setUser(owner && { ...owner, selectedAccount: null }));
  expect(log.slice(2)).toContain('other account');
});

// The refetch is wrapped in a function because user is only assigned once the screen has rendered,
// long after this table is built.
test.each([
  ['the user is refetched', () => user.reFetchUser()],
  ['the app returns to the foreground', async () => appStateListeners().forEach((listener) => listener('active'))],
])('an account selected elsewhere is followed once when %s', async (_, learn) => {
  await signIn(service, 'theo@example.com');
  await render(app);
  await screen.findByText(/^theo/);
  const { accounts, selectedAccount } = UserStore.getState().user ?? {};
  // Any account other than the selected one will do, so the test depends on theo having at least
  // two.
  const other = accounts?.find((account) => account?.id !== selectedAccount?.id);

  await act(async () => {
    // Switches at the service without telling the store, as another device would.
    await ApolloClientInstance.mutate({ mutation: SwitchAccountDocument, variables: { id: other?.id ?? 0 } });
    await learn();
  });
  await waitFor(() => expect(UserStore.getState().user?.selectedAccount?.id).toBe(other?.id));
  // Exactly one entry after the sign-in: the change is announced, and not repeated.
  expect(log.slice(1)).toEqual(['other account']);
});
