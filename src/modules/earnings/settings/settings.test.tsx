/*
 * Drives both settings screens in the rendered app against a test service that can hold back,
 * refuse or alter its answers. The tests cover switches that move before they are saved, a refresh
 * that races with a change, and the payouts card in each state of the wallet. What is checked is
 * what the user sees, along with the requests sent and the toasts shown.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { userQueue } from '@/services/user/userQueue';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { press } from '@test/userActions';

/**
 * Options replace the defaults as a whole. A test that passes `flags` loses both of these, so `{
 * mobile_store_enabled: false }` also leaves the payments flag unset.
 */
async function open(route: 'ShopSettings' | 'CommissionSettings', options?: AppOptions) {
  const flags = { mobile_store_enabled: true, mobile_shop_payments_onboarding: true };
  const app = await renderApp({ flags, ...options });
  await navigate(RootRoutes[route], undefined);
  return app;
}

// The third column is the value to switch to, so each switch has to start at the opposite.
test.each([
  ['ShopSettings', 'Publish Shop', false, 'SetIsStoreEnabled', { enabled: false }],
  ['ShopSettings', 'Set Shop as main tab', true, 'SetDefaultProfilePage', { defaultProfilePage: 'STORE' }],
  ['ShopSettings', 'Preview Shop on Links', false, 'SetShopEntryPointOnLinksEnabled', { enabled: false }],
  [
    'CommissionSettings',
    'Make links eligible for commissions',
    true,
    'SetCommerceAutoAffiliateLinksEnabled',
    { enabled: true },
  ],
] as const)('%s: "%s" moves at once, and returns if it is refused', async (route, name, isOn, operation, change) => {
  const { service, toasts } = await open(route);
  const isShown = async (value: boolean) =>
    expect(await screen.findByRole('switch', { name, checked: value })).toBeOnTheScreen();
  await isShown(!isOn);

  // Holding the answer gives time to see the switch in its new position, and refusing it makes the
  // change fail once it is released.
  service.controls.hold({ operation });
  service.controls.refuse({ operation });
  await fireEvent(screen.getByRole('switch', { name }), 'valueChange', isOn);
  await isShown(isOn);
  expect(toasts).toEqual([]);
  service.controls.release();
  await isShown(!isOn);
  expect(toasts).toMatchObject([{ type: 'error' }]);
  // The lengths of the arrays must match too, so this also proves that the change was sent just
  // once.
  expect(service.controls.sent({ operation })).toMatchObject([{ body: change }]);
});

// The settings request succeeds here with a null record, which differs from a failure: the switch
// is shown, is off and can be used.
test('an account without a shop record keeps its first setting', async () => {
  const { service } = await open('ShopSettings', {
    prepare: ({ controls }) =>
      controls.refuse({
        operation: 'GetCommerceStoreSettings',
        status: 200,
        body: { data: { getCommerceStore: null } },
      }),
  });
  const name = 'Preview Shop on Links';
  await fireEvent(await screen.findByRole('switch', { name, checked: false }), 'valueChange', true);
  await waitFor(() =>
    expect(service.controls.sent({ operation: 'SetShopEntryPointOnLinksEnabled' })).toMatchObject([{ status: 200 }]),
  );
  // Opening the screen anew shows that the change outlives the view in which it was made.
  await goBack();
  await navigate(RootRoutes.ShopSettings, undefined);
  expect(await screen.findByRole('switch', { name, checked: true })).toBeOnTheScreen();
});

/**
 * Gives pending requests and renders 50 ms to run, for moments when there is nothing visible to
 * wait for.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test('a refresh of another screen that began before a change doesn’t take it back', async () => {
  await open('ShopSettings');
  const toggle = await screen.findByRole('switch', { name: 'Publish Shop', checked: true });
  const { fetch } = globalThis;
  let respond = () => {};
  // The real answer is fetched first and only its delivery is delayed, so it holds the state from
  // before the change.
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    // `respond` keeps only the latest resolver, so just one delayed request can be let go.
    await new Promise<void>((resolve) => (respond = resolve));
    return response;
  };
  const refresh = userQueue.refresh(ApolloClientInstance);
  await settle();
  // Restored before the switch is pressed, so that saving the change isn't delayed as well.
  globalThis.fetch = fetch;

  await fireEvent(toggle, 'valueChange', false);
  await settle();
  await act(async () => {
    respond();
    await refresh;
  });
  expect(toggle).not.toBeChecked();
});

const dashboard = 'View Payments Dashboard';
const setUp = 'Connect Corvessa Payments';

// Each row has the wallet's state, the text it shows and the one button it offers, where null
// stands for no button. A pending wallet still offers the setup, and a disabled one still has its
// dashboard.
test.each([
  ['missing', /^Unable to retrieve wallet/, null],
  ['unconnected', 'Approved', setUp],
  ['pending', 'Approved', setUp],
  ['active', 'Approved', dashboard],
  ['disabled', 'Corvessa Shops access revoked', dashboard],
] as const)('a wallet that is %s', async (state, status, button) => {
  await open('ShopSettings', { prepare: ({ controls }) => controls.setWallet({ state }) });
  expect(await screen.findByText(status)).toBeOnTheScreen();
  const buttons = [setUp, dashboard].filter((name) => screen.queryByRole('button', { name }));
  expect(buttons).toEqual(button ? [button] : []);
});

test('without the shops programme there are only the switches', async () => {
  await open('ShopSettings', { flags: { mobile_store_enabled: false } });
  await waitFor(() => expect(screen.getAllByRole('switch')).toHaveLength(3));
  expect(screen.queryByText('Corvessa Shops')).toBeNull();
});

test('settings and a wallet that fail to load are neither off nor approved, and can be loaded again', async () => {
  const { service } = await open('ShopSettings', {
    prepare({ controls }) {
      for (const operation of ['GetCommerceStoreSettings', 'GetCommerceWallet'])
        controls.refuse({ operation, status: 500, times: 9 });
    },
  });
  // One retry belongs to the links setting and the other to the payouts. The two switches that
  // remain are those without a load state.
  await waitFor(() => expect(screen.getAllByText('Try Again')).toHaveLength(2));
  expect(screen.getAllByRole('switch')).toHaveLength(2);
  expect(screen.queryByText('Approved')).toBeNull();

  service.controls.clearFaults();
  // The links card stands above the payouts, so its retry is the first. Once it has loaded, only
  // the wallet's is left for the second press.
  const [retrySettings] = screen.getAllByText('Try Again');
  await fireEvent.press(retrySettings!);
  expect(await screen.findByRole('switch', { name: 'Preview Shop on Links' })).toBeOnTheScreen();
  await press('Try Again');
  expect(await screen.findByText('Approved')).toBeOnTheScreen();
});

test('after the payouts were set up in the browser, their dashboard can be opened', async () => {
  const { service, toasts } = await open('ShopSettings', {
    prepare: ({ controls }) => controls.setWallet({ state: 'unconnected' }),
  });
  await press(setUp);
  await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.Webview));
  // The wallet is now connected but has no dashboard address, so the button appears and answers
  // with an error toast.
  service.controls.setWallet({ state: 'withoutDashboard' });
  await goBack();
  await press(dashboard);
  expect(toasts).toMatchObject([{ type: 'error' }]);

  service.controls.setWallet({ state: 'active' });
  // Calls the refresh handler directly in place of a pull, to fetch the wallet again with its
  // dashboard address.
  await act(() => screen.getByTestId('shop-settings').props.refreshControl.props.onRefresh());
  await press(dashboard);
  await waitFor(() => expect(currentRoute()?.params).toMatchObject({ url: expect.stringContaining('/payouts/') }));
});
