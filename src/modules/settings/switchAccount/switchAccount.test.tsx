/*
 * Runs the whole app against a simulated service and switches accounts through the real screens.
 * The service's controls refuse, hold or lose single operations, and the tests then compare the
 * selected account, the toasts and the session with what the service did. Most of them open the
 * switcher, prepare a fault, choose an account and wait for the loading overlay to go, as the
 * outcome is settled only then.
 */
import { fetch as readNetInfo } from '@react-native-community/netinfo';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { UpdateAccountDocument } from '@/api/generated/operations';
import { LoadingOverlayStore } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { saveChange } from '@/services/graphql/saveChange';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { refetchUser, selectedAccount } from '@test/switchAccount';
import { press } from '@test/userActions';

const SWITCH = 'switchAccount';
const RECORD = 'GetUser';
const theo = 'theo@example.com';

/**
 * Resolves once the accounts are on screen, so that a test can press one right away.
 */
async function openSwitcher(user = theo) {
  const { service, toasts } = await renderApp({ user });
  await navigate(RootRoutes.SwitchAccount, undefined);
  await screen.findAllByRole('radio');
  return { controls: service.controls, toasts };
}

/**
 * Finds the row by its exact accessible name. For a banned account that name would also hold the
 * ban's text.
 */
const choose = async (username: string) => fireEvent.press(screen.getByRole('radio', { name: username }));
/**
 * The press returns before the switch is over; the overlay covers the app until then.
 */
const untilDone = () => waitFor(() => expect(LoadingOverlayStore.getState().isVisible).toBe(false));

type Controls = Awaited<ReturnType<typeof openSwitcher>>['controls'];

// The last value says whether the service made the switch, which isn't the same as whether the app
// got an answer. With a lost response the switch still has to count as made, while a request that
// never arrived has to count as failed.
test.each<[string, (controls: Controls) => unknown, boolean]>([
  ['accepted', () => undefined, true],
  ['refused', (controls) => controls.refuse({ operation: SWITCH, message: 'No', code: 'FORBIDDEN' }), false],
  ['made, but its response is lost', (controls) => controls.loseResponse({ operation: SWITCH }), true],
  ['lost on its way', (controls) => controls.refuse({ operation: SWITCH, network: true }), false],
])('a switch that is %s', async (_name, prepare, isMade) => {
  const { controls, toasts } = await openSwitcher();
  prepare(controls);
  await choose('nightferry');
  const toast = isMade ? { type: 'info', title: 'Switched to nightferry' } : expect.objectContaining({ type: 'error' });
  await waitFor(() => expect(toasts).toEqual([toast]));
  await untilDone();

  expect(selectedAccount()?.username).toBe(isMade ? 'nightferry' : 'theolind');
  // The switcher closes on the press, so it is gone after a failure too.
  expect(currentRoute()?.name).not.toBe(RootRoutes.SwitchAccount);
});

test('without a connection the account stays, and the app usable', async () => {
  const { controls, toasts } = await openSwitcher();
  const online = await readNetInfo();
  jest.mocked(readNetInfo).mockResolvedValue({ ...online, isConnected: false });
  // Refuses whatever is sent, and often enough that repeated attempts fail as well.
  controls.refuse({ operation: '*', network: true, times: 99 });
  await choose('nightferry');
  await untilDone();
  // Restored ahead of the expectation, so that a failing one doesn't leave the mock offline for
  // the tests below.
  jest.mocked(readNetInfo).mockResolvedValue(online);
  expect(toasts).toEqual([expect.objectContaining({ type: 'error' })]);
});

// Here the switch itself succeeds, but loading the new account's record fails. The three ways on
// are a retry, logging out by hand, and a session that ends without a press.
test.each([
  ['Try Again', () => press('Try Again')],
  ['Log out', () => press('Log out')],
  ['the end of the session', () => act(() => Authentication.logout())],
])('a record that fails to load leaves only: %s', async (way, goOn) => {
  const { controls, toasts } = await openSwitcher();
  controls.refuse({ operation: RECORD, network: true });
  await choose('nightferry');
  await screen.findByText('Try Again');
  // The overlay has to stay: the old account is no longer selected on the service, and the new
  // one's record isn't there yet.
  expect(LoadingOverlayStore.getState().isVisible).toBe(true);

  await goOn();
  await untilDone();
  const isSignedIn = way === 'Try Again';
  expect(Authentication.isAuthenticated()).toBe(isSignedIn);
  expect(selectedAccount()?.username).toBe(isSignedIn ? 'nightferry' : undefined);
  // After a logout there is no error toast, because `useChooseAccount` stays silent once the
  // session has ended.
  await waitFor(() => expect(toasts).toHaveLength(isSignedIn ? 1 : 0));
});

// With no account selected, the app shows a page whose button opens the switcher. The refusal is
// used up by the first round of the loop, so the same steps fail once, leave nothing selected, and
// then succeed.
test('after the selected account was deleted on the web, another one can be chosen', async () => {
  const { service, toasts } = await renderApp({ user: theo });
  service.controls.deleteAccount({ user: theo });
  await refetchUser();
  service.controls.refuse({ operation: SWITCH, message: 'No', code: 'FORBIDDEN' });
  for (const outcome of ['refused', 'made']) {
    await press('Switch Corvessas');
    await screen.findByRole('radio', { name: 'nightferry' });
    await choose('nightferry');
    await untilDone();
    expect(selectedAccount()?.username).toBe(outcome === 'made' ? 'nightferry' : undefined);
  }
  // The tabs are back in place of that page.
  await screen.findAllByTestId('tab-bar-button');
  expect(toasts).toMatchObject([{ type: 'error' }, { type: 'info', title: 'Switched to nightferry' }]);
});

// Renames are sent around a switch while the service holds its answers, which makes the order
// visible. "One" and "Two" belong to the old account and must arrive before the switch; "Three"
// comes while the switch is under way and must not be sent.
test('changes made before the switch are saved first, and later ones not at all', async () => {
  const { controls, toasts } = await openSwitcher();
  const id = selectedAccount()?.id ?? 0;
  const update = `PUT /rest/account/${id}`;
  const rename = (pageTitle: string) =>
    saveChange(ApolloClientInstance, {
      mutation: UpdateAccountDocument,
      variables: { accountId: id, input: { account: { page_title: pageTitle } } },
    });
  // Keeps the two operations of interest in the order they were sent and drops the rest, such as
  // queries.
  const sent = () =>
    controls.sent({ user: theo }).flatMap(({ operation }) => [update, SWITCH].filter((name) => name === operation));

  const letSave = controls.hold({ operation: update });
  const letSwitch = controls.hold({ operation: SWITCH });
  const early = [rename('One'), rename('Two')];
  await choose('nightferry');
  // Only the first rename is out. The second waits for its answer, and the switch for both.
  await waitFor(() => expect(sent()).toEqual([update]));
  letSave();
  await waitFor(() => expect(sent()).toEqual([update, update, SWITCH]));

  // Made before the switch is let through, so it still aims at the account being left.
  const late = rename('Three');
  letSwitch();
  await untilDone();
  // The dropped change resolves without data instead of rejecting, so its caller isn't left
  // waiting.
  expect(await act(() => Promise.all([...early, late]))).toEqual([
    { data: expect.anything() },
    { data: expect.anything() },
    {},
  ]);
  expect(sent()).toHaveLength(3);
  await waitFor(() => expect(toasts).toEqual([{ type: 'info', title: 'Switched to nightferry' }]));
});

// This user has seven accounts, above the limit of five for the sheet, so the page with the search
// opens.
test('more than five accounts can be searched; the selected one comes first', async () => {
  await openSwitcher('lena@example.com');
  const names = () =>
    screen.queryAllByRole('radio').map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);
  expect(names()).toHaveLength(7);
  expect(names()[0]).toBe('lenafischer');
  await fireEvent.changeText(screen.getByLabelText('Search Corvessas'), '@ZWEI');
  expect(names()).toEqual(['Zweirad_Zentrale']);
  await fireEvent.changeText(screen.getByLabelText('Search Corvessas'), 'nobody');
  expect(screen.getByText('No results found for "nobody"')).toBeOnTheScreen();
});
