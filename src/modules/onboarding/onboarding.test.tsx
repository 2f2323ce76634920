/*
 * Runs the whole app against a test service and follows new users from the category step through
 * the appearance step to the tabs. Each onboarding test begins with `start`, which resets the
 * session and signs in a fresh creator, and then acts through accessible names as a user would.
 * The results are read from three places: the screen, the bodies the service received, and the
 * recorded toasts. The service's controls refuse, hold or lose single responses to bring about
 * failures and races.
 */
import '@shopify/flash-list/jestSetup';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { App } from '@/App/App';
import { Toast, type ToastOptions } from '@/core/handles/toast';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { UserStore } from '@/core/user/UserStore';
import { RootNavigatorUtils } from '@/navigation/RootNavigatorUtils';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Authentication } from '@/services/authentication/Authentication';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { signIn, startService } from '@test/service';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';

/**
 * Shared by the tests in this file and filled by the mock below. `start` empties it in place,
 * because the mock keeps pushing to this same array.
 */
const toasts: ToastOptions[] = [];
jest.spyOn(Toast, 'show').mockImplementation((toast) => void toasts.push(toast));

/** Starts the app for somebody who has just signed up. */
async function start(signUp?: 'email' | 'phone' | 'nothing') {
  // What an earlier test left behind has to go before the app renders: its toasts, its session and
  // its user. The two storage entries mark the permission requests as already made, and they too
  // must be set before the render.
  toasts.length = 0;
  const service = startService();
  await Authentication.logout();
  UserStore.setState({ user: null, isAccountAvailable: false });
  await AsyncStorage.setItem(AsyncStorageKeys.PushNotificationPermissionRequested, 'true');
  await AsyncStorage.setItem(AsyncStorageKeys.ATTPermissionRequested, 'true');
  const creator = service.controls.addCreator({ story: 'empty', signUp });
  await signIn(service, creator.user);
  await render(<App />);
  const bodiesOf = (operation: string) =>
    service.controls.sent({ operation, user: creator.user }).map(({ body }) => body);
  // The spread lets a test take `controls` directly, while `service` stays available for helpers
  // that need the whole object.
  return { ...service, service, creator, bodiesOf };
}

const choose = (name: string) => press(name, 'radio');
const pressContinue = () => press('Continue');

/**
 * Creates an account with Tech and no sub-category. It returns the name under which the service
 * records changes to that account, which can't be known earlier because the id exists only after
 * the creation.
 */
async function reachAppearance() {
  await choose('Tech');
  await pressContinue();
  await screen.findByText('Choose your appearance');
  const id = UserStore.getState().user?.selectedAccount?.id;
  return `PUT /rest/account/${id}`;
}

/**
 * Gives undefined when no web view is rendered, which the tests use to tell that a failed page has
 * been removed.
 */
const page = () => screen.container.queryAll(({ type }) => type === 'WebView')[0];
/**
 * Waits, since a mark can move only after a response, for example back to the former choice after
 * a refusal.
 */
const expectSelected = (name: string) => waitFor(() => expect(screen.getByRole('radio', { name })).toBeChecked());

test('a new creator chooses a category, a picture and a theme, each saved at once, and reaches the tabs', async () => {
  const { service, creator, bodiesOf } = await start();
  expect(await screen.findByText(creator.email)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // Crafts belongs to Business, so changing to Creative has to drop it. The request below proves
  // this with `['creative', '']`.
  await choose('Business');
  await choose('Crafts');
  await choose('Creative');
  const openScreens = () => RootNavigatorUtils.NavigatorRef.getRootState()?.routes.map(({ key }) => key);
  const before = openScreens();
  await pressContinue();
  await screen.findByText('Choose your appearance');
  // The steps change inside the nested navigator, so the keys of the root routes stay the same.
  expect(openScreens()).toEqual(before);
  const { email, username } = creator;
  const choice = { verticals: ['creative', ''], verticalsVersion: 2, verticalsOther: '' };
  expect(bodiesOf('CreateAccount')).toEqual([{ account: { email, username, ...choice } }]);

  await expectSelected('Profile image 1');
  await choose('Profile image 3');
  await expectSelected('Profile image 3');
  await choose('Spray');
  await expectSelected('Spray');
  const id = UserStore.getState().user?.selectedAccount?.id;
  // Two separate writes in the order of the presses show that each choice is saved by itself,
  // before Continue.
  expect(bodiesOf(`PUT /rest/account/${id}`)).toEqual([
    { account: { custom_avatar: expect.stringContaining('/storage/') } },
    { account: { colourway: 'spray' } },
  ]);

  await pressContinue();
  // The address has to end the text. The test of a phone sign-up expects the same sentence to end
  // at "inbox.".
  expect(await screen.findByText(new RegExp(`inbox\\.\\s${creator.email}$`))).toBeOnTheScreen();
  await pressContinue();
  expect(await screen.findAllByTestId('tab-bar-button')).toHaveLength(5);
  await waitFor(() =>
    expect(trackedEvents(service)).toContainEqual({
      eventType: 'AppearanceUpdatedMobile',
      appearanceFeature: 'theme',
      appearanceAttributePrimary: 'spray',
    }),
  );
});

test('a refused account can be tried again, and a lost response creates no second one', async () => {
  const { controls, bodiesOf } = await start();
  controls.refuse({ operation: 'CreateAccount', message: 'Out of order' });
  await choose('Creative');
  await choose('Writer');
  await pressContinue();
  await waitFor(() => expect(toasts).toEqual([expect.objectContaining({ type: 'error', title: 'Oops!' })]));
  // The failed attempt must leave the choice in place, so that Continue alone is enough to try
  // again.
  await expectSelected('Writer');

  // The service creates the account here, but the app sees a failure and shows a second toast.
  controls.loseResponse({ operation: 'CreateAccount' });
  await pressContinue();
  await waitFor(() => expect(toasts).toHaveLength(2));
  await pressContinue();
  await screen.findByText('Choose your appearance');
  // Three presses send two creations: the first is refused, the second loses its response, and the
  // third finds the account when it fetches the user and skips the mutation.
  expect(bodiesOf('CreateAccount')).toHaveLength(2);
});

test('a creation that a log-out interrupts is no failure to a user who has returned', async () => {
  const { service, creator, controls, bodiesOf } = await start();
  // Holds the response so that the log-out and the new sign-in happen while the creation is still
  // under way.
  const respond = controls.hold({ operation: 'CreateAccount' });
  await choose('Tech');
  await pressContinue();
  // Logging out before the request has been sent would test a different case.
  await waitFor(() => expect(bodiesOf('CreateAccount')).toHaveLength(1));
  await act(() => Authentication.logout());
  await act(() => signIn(service, creator.user));
  await screen.findByText(creator.email);
  respond();
  // Nothing on the screen marks the end of the old attempt, so a short wait gives a wrong toast
  // the time to appear.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(toasts).toEqual([]);
});

test('a sign-up by phone needs no email address; one without any name is signed out', async () => {
  const { creator, bodiesOf } = await start('phone');
  await reachAppearance();
  // The missing address is sent as an empty string, not left out.
  expect(bodiesOf('CreateAccount')).toEqual([
    { account: expect.objectContaining({ email: '', username: creator.username }) },
  ]);
  await pressContinue();
  expect(await screen.findByText(/inbox\.$/)).toBeOnTheScreen();
  await pressContinue();
  await screen.findAllByTestId('tab-bar-button');
  // The second half starts another app, so the first is logged out and unmounted before that.
  await act(() => Authentication.logout());
  await screen.unmount();

  await start('nothing');
  expect(await screen.findByTestId('login-button')).toBeOnTheScreen();
  expect(Authentication.isAuthenticated()).toBe(false);
  // The forced sign-out is followed by one toast, so the user isn't returned to the login screen
  // without a word.
  await waitFor(() => expect(toasts).toHaveLength(1));
});

test('Skip has the last word over a slow theme and a picture that is still being copied', async () => {
  const { controls, bodiesOf } = await start();
  const write = await reachAppearance();
  // Both holds are set before the presses, so the theme and the picture are still pending when
  // Skip is pressed.
  const releaseTheme = controls.hold({ operation: write });
  const releaseCopy = controls.hold({ operation: 'UploadFromUrl' });
  await choose('Noir');
  await choose('Profile image 2');
  await press('Skip');
  await screen.findByText('Thank you for signing up!');
  releaseTheme();
  releaseCopy();
  await pressContinue();
  await screen.findAllByTestId('tab-bar-button');
  // Noir was sent before Skip and can't be recalled, so Skip's own two writes follow it and
  // restore the defaults. The copied picture leads to no write at all, although its copy is
  // released.
  expect(bodiesOf(write)).toEqual([
    { account: { colourway: 'noir' } },
    { account: { custom_avatar: '' } },
    { account: { colourway: 'lake-white' } },
  ]);
});

test('refused choices don’t stay marked, and a page that failed to load is tried again after the next accepted one', async () => {
  const { controls } = await start();
  const write = await reachAppearance();
  await expectSelected('Lake White');
  // Calls the web view's error handler directly to simulate a failed load, after which the page is
  // gone.
  await act(() => page()?.props.onError({ nativeEvent: {} }));
  expect(page()).toBeUndefined();

  controls.refuse({ operation: write, status: 422 });
  await choose('Noir');
  await waitFor(() => expect(toasts).toHaveLength(1));
  // The refused theme loses its mark and the last accepted one gets it back.
  await expectSelected('Lake White');
  controls.refuse({ operation: 'UploadFromUrl', message: 'Out of order' });
  await choose('Profile image 2');
  expect(await screen.findByText(/error has occurred while uploading/)).toBeOnTheScreen();
  expect(toasts).toHaveLength(2);
  await expectSelected('Profile image 1');
  // A refused choice must not bring the page back; only the accepted Smoke below does.
  expect(page()).toBeUndefined();
  await choose('Smoke');
  await waitFor(() => expect(page()).toBeDefined());
});

test('in the signed-in app, skipping the same screen changes nothing', async () => {
  const { service } = await renderApp();
  await navigate(RootRoutes.AppearanceSelection, undefined);
  await press('Skip');
  await waitFor(() => expect(currentRoute()?.name).toBe(HomeTabRoutes.LinkEditorList));
  // Reading requests are expected, so only writes are counted. During onboarding the same button
  // does write the defaults.
  expect(service.controls.sent().filter(({ operation }) => operation.startsWith('PUT '))).toEqual([]);
});
