/*
 * Drives the wallet through the whole app against a service whose requests can be inspected or
 * made to fail. The tests cover the path from the filter sheet to the request, from a row to its
 * details, and the difference between a failure and an empty wallet.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { press } from '@test/userActions';

/** The sheet is above the screen, whose header has a "Done" too. */
const pressInSheet = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

const commissions = 'GetCommerceCommissionsByAccountUuid';

/**
 * Returns the service's controls, with which a test looks up sent requests and clears faults.
 */
async function openWallet(options?: AppOptions) {
  const { service } = await renderApp(options);
  await navigate(RootRoutes.Wallet, undefined);
  return service.controls;
}

test('filters apply when confirmed, not when the sheet is closed, and never to payouts', async () => {
  const controls = await openWallet();
  const lastRequest = () => controls.sent({ operation: commissions }).at(-1);
  await screen.findAllByText(/^Commission - /);

  // Paid is unchecked, but closing must drop that. The request after the next confirmation
  // therefore still has to contain PAID.
  await press('Status');
  await press(/^Paid /, 'checkbox');
  await pressInSheet('Close');
  await press(/^Sort By: Newest/);
  await press(/^Oldest /, 'radio');
  await pressInSheet('Done');
  await screen.findByRole('button', { name: /^Sort By: Oldest/ });
  const statuses = ['PENDING', 'PAID', 'RETRACTED', 'APPROVED', 'LOCKED'];
  // The chip may change before the request is sent, so this waits for it.
  await waitFor(() =>
    expect(lastRequest()).toMatchObject({ body: { order: 'ASC', statuses, types: ['shop', 'link'] } }),
  );

  // All five are checked again at this point, so one press each leaves none.
  await press('Status');
  for (const name of [/^Pending /, /^Paid /, /^Retracted /, /^Approved /, /^Locked /]) await press(name, 'checkbox');
  await pressInSheet('Done');
  await screen.findAllByText('Payout via Stripe');
  expect(lastRequest()).toMatchObject({ body: { statuses: [] } });
  expect(screen.queryByText(/^Commission - /)).toBeNull();
  // A payout can't be pressed open, so the wallet must still be the current route.
  await fireEvent.press(screen.getAllByText('Payout via Stripe')[0]!);
  expect(currentRoute()?.name).toBe(RootRoutes.Wallet);
});

test('a commission opens its details', async () => {
  await openWallet();
  const [row] = await screen.findAllByRole('button', { name: /Commission - / });
  await fireEvent.press(row!);
  await screen.findByText('Sale total');
  expect(currentRoute()?.name).toBe(RootRoutes.Transaction);
});

test('no failed request passes for a lack of activity', async () => {
  const controls = await openWallet({
    user: 'theo@example.com',
    // Only the payouts fail. With the commissions answered and no rows to show, the screen must
    // still report an error instead of claiming that there is no activity.
    prepare: (service) => {
      service.controls.refuse({ operation: 'GetCommerceWalletPayoutHistory', status: 500, times: 9 });
    },
  });
  await screen.findByText('Oops! Something went wrong');
  expect(screen.queryByText(/^Your commission activity/)).toBeNull();

  controls.clearFaults();
  await press('Try Again');
  await screen.findByText(/^Your commission activity/);
  // Without any activity there is nothing to filter, so the chips are missing as well.
  expect(screen.queryByText('Status')).toBeNull();
  await press('Explore products');
  await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.AddProducts));
});
