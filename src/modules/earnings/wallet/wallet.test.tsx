/*
 * Drives the wallet screen through the rendered app, with a service whose answers the tests refuse
 * or set. openWallet comes first in each test, and visitAgain relies on it, since it goes back
 * before it opens the wallet again. Closed invitations are remembered in storage that the tests
 * share.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { hints } from '@/modules/shop/shared/hints';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';

// What one test closes would otherwise stay closed in the next, which then waits for an invitation
// that never comes.
beforeEach(async () => {
  await AsyncStorage.removeItem(hints.walletSetUpInvitation.key);
  await AsyncStorage.removeItem(hints.walletApplyInvitation.key);
});

async function openWallet(options?: AppOptions) {
  const app = await renderApp(options);
  await navigate(RootRoutes.Wallet, undefined);
  return app;
}

/**
 * Waiting for the balance matters to the caller: an invitation that is absent while the wallet
 * still loads would prove nothing.
 */
async function visitAgain() {
  await goBack();
  await navigate(RootRoutes.Wallet, undefined);
  await screen.findByText('Available');
}

test.each([['GetCommerceWallet'], ['GetCommerceCommissionsByAccountUuid']])(
  'no figure shows while %s fails, until it is tried again',
  async (operation) => {
    // The refusals are limited to two, so that a later request can succeed and the press can bring
    // the figures.
    await openWallet({ prepare: ({ controls }) => controls.refuse({ operation, times: 2 }) });
    expect(await screen.findByText(/We were unable to retrieve the Wallet/)).toBeOnTheScreen();
    expect(screen.queryByText('Available')).toBeNull();
    await fireEvent.press(screen.getAllByText('Try Again')[0]!);
    expect(await screen.findByText('Available')).toBeOnTheScreen();
  },
);

// Without a wallet the balance is hidden. An unconnected or pending one may show it beside the
// set-up card, so those rows name nothing that must be absent.
test.each([
  ['missing', 'Set up your wallet', 'Available'],
  ['unconnected', 'Set up your wallet', undefined],
  ['pending', 'Set up your wallet', undefined],
  ['restricted', 'Available', 'Set up your wallet'],
] as const)('a wallet that is %s shows "%s"', async (state, shown, hidden) => {
  await openWallet({ prepare: ({ controls }) => controls.setWallet({ state }) });
  expect(await screen.findByText(shown)).toBeOnTheScreen();
  if (hidden) expect(screen.queryByText(hidden)).toBeNull();
});

test('the invitation to set up a shop leads there, and is made once', async () => {
  await openWallet({ flags: { mobile_store_enabled: true } });
  await fireEvent.press(await screen.findByText('Get started'));
  await waitFor(() => expect(currentRoute()?.name).toBe(HomeTabRoutes.Shop));
  await navigate(RootRoutes.Wallet, undefined);
  await screen.findByText('Available');
  expect(screen.queryByText('Get started')).toBeNull();
});

test.each([
  ['returns', false],
  ['stays away from creators who can apply', true],
])('the invitation to apply for a shop, once closed, %s', async (_, canApply) => {
  await openWallet({
    user: 'ines@example.com',
    flags: { mobile_store_enabled: false, cohort_4b_enabled: canApply },
    prepare: ({ controls }) => controls.setWallet({ state: 'active' }),
  });
  await screen.findByText('Apply now');
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Apply now')).toBeNull();

  await visitAgain();
  if (canApply) expect(screen.queryByText('Apply now')).toBeNull();
  else expect(await screen.findByText('Apply now')).toBeOnTheScreen();
});
