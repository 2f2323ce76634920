/*
 * Runs the Shop tab inside the whole app against a controllable service. The tests set up the shop
 * and its faults, open the tab by a press or by navigation, and then check what is on the screen,
 * which toasts came or which tab is selected. Together they cover failed loads, empty shops, the
 * warning about hidden products, and how a requested tab is used up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { renderApp, type AppOptions } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';

async function openTab(prepare?: AppOptions['prepare']) {
  const app = await renderApp({ flags: { mobile_store_enabled: true }, prepare });
  await fireEvent.press(screen.getByLabelText('Shop'));
  return app;
}

test.each([
  ['GetCommerceStoreItemsForAccount', 'seeded', 'Products'],
  // A shop can have products that its page doesn't show.
  ['GetCommerceStoreProductsForAccount', 'none', 'Add a product'],
  // The settings decide what an empty shop shows.
  ['GetCommerceStoreSettings', 'none', 'Add a product'],
] as const)('a shop whose %s fails is not an empty one, and can be loaded again', async (operation, items, text) => {
  // The last two rows need a shop without items: once the storefront has something, useShop
  // reports only the load of its items, and a failure of the other two would not show.
  const { service } = await openTab(({ controls }) => {
    controls.setShop({ bannerUserGroups: [], items });
    controls.refuse({ operation, times: 9 });
  });
  const retry = await screen.findByText('Try Again');
  // This has to come before the press, as refusals that are left over would fail the retry too.
  service.controls.clearFaults();
  await fireEvent.press(retry);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

const importing = /^Hang tight!/;
const groups = { bannerUserGroups: ['AFFILIATE_LINK_MONETIZATION'] };

test.each([
  ['an empty shop', { items: 'none' }, 'Add a product'],
  ['an empty shop whose products are being imported', { items: 'none', conciergeShopState: 'TYPE_1' }, importing],
  ['a shop with an offer to switch its links', groups, 'Switch Links'],
] as const)('%s', async (_, scenario, text) => {
  // The scenario is spread last, so the groups of the third row replace the empty list.
  await openTab(({ controls }) => controls.setShop({ bannerUserGroups: [], ...scenario }));
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('the creator is told once nothing of the shop is visible any more', async () => {
  const { toasts } = await openTab(({ controls }) => {
    controls.setShop({ bannerUserGroups: [], items: 1 });
    // The list of all products is there first.
    controls.delay({ operation: 'GetCommerceStoreItemsForAccount', milliseconds: 200 });
  });
  const [toggle] = await screen.findAllByRole('switch');
  // Items that haven't loaded don't count as hidden, so there is no warning yet.
  expect(toasts).toEqual([]);
  // The shop's only item goes off, which leaves no active one.
  await fireEvent(toggle!, 'valueChange', false);
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'There are no visible products on your Shop' }]));
});

test('a link selects its tab, also while another one is open', async () => {
  await renderApp({ flags: { mobile_store_enabled: true } });
  const explore = () => act(() => navigateTo(HomeTabRoutes.Shop, { tabToShow: 'explore' }));
  const isSelected = (name: string) => waitFor(() => expect(screen.getByRole('tab', { name })).toBeSelected());
  // The second round asks for the same id again. It works only if the first request was cleared
  // from the route, because an unchanged tabToShow wouldn't run the effect.
  for (let visit = 0; visit < 2; visit += 1) {
    await explore();
    await isSelected('Explore');
    await fireEvent.press(screen.getByRole('tab', { name: 'Edit' }));
    await isSelected('Edit');
  }
});

test('a tab that an empty shop lacks is not opened for the next account', async () => {
  const { service } = await renderApp({
    user: 'theo@example.com',
    // Without it, no onboarding covers the tab.
    flags: { mobile_store_enabled: false },
    // No items and open terms give the empty state without tabs, so nothing there uses up the
    // requested id.
    prepare: ({ controls }) => controls.setShop({ bannerUserGroups: [], items: 'none', termsAccepted: false }),
  });
  await act(() => navigateTo(HomeTabRoutes.Shop, { tabToShow: 'myProducts' }));
  await screen.findByText('Add a product');
  // With the terms accepted, even an empty shop has tabs. An id still on the route would now
  // select 'myProducts' instead of the first tab.
  service.controls.setShop({ termsAccepted: true });
  await switchAccount();
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Edit' })).toBeSelected());
});
