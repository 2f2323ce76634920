/*
 * Runs the whole app against a simulated service and checks the creator's products from the
 * outside: texts on the screen, requests sent, toasts, tracked events and the current route. Most
 * tests start from the products tab through a common helper, while the last one goes directly to
 * the screen for adding own products. Faults are set on the service and lifted during a test, to
 * see how the screen recovers.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

jest.mock('expo-clipboard');
// The mocked clipboard reports success, which lets the first test get as far as "Copied!".
jest.mocked(setStringAsync).mockResolvedValue(true);

/**
 * Both have to be among the products that the simulated service lists.
 */
const [apron, tools] = ['Cinder Canvas Apron', 'Harbour Trimming Tools'];

async function openTab(options: AppOptions = {}) {
  const app = await renderApp({
    ...options,
    // Stands after the spread and so replaces the `prepare` of the test, which is called at the
    // end instead: what a test sets wins over the defaults here.
    async prepare(service) {
      await AsyncStorage.setItem(AsyncStorageKeys.ShopShareTooltipCompleted, 'true');
      service.controls.setShop({ bannerUserGroups: [] });
      await options.prepare?.(service);
    },
  });
  await press('Shop', 'tab');
  await press('My Products', 'tab');
  return app;
}

test('lists the products, finds one despite a typing error, and copies its link', async () => {
  const { service, toasts } = await openTab({
    prepare: ({ controls }) =>
      controls.refuse({ operation: 'GetCommerceStoreProductsForAccount', status: 500, times: 9 }),
  });
  await screen.findByText('Try Again');
  // A failed request must not look like an empty list, which would offer to add products.
  expect(screen.queryByText('Add Products')).toBeNull();
  // Lifts whatever is left of the nine refusals, or the next attempt could fail as well.
  service.controls.clearFaults();
  await press('Try Again');
  await screen.findByText(tools);

  const search = screen.getByLabelText('Search your products');
  await fireEvent.changeText(search, 'zzzz');
  await screen.findByText('No results found');
  // One letter is missing and a space follows, yet the apron is found and the tools are not.
  await fireEvent.changeText(search, 'canvs apron ');
  await screen.findByText(apron);
  expect(screen.queryByText(tools)).toBeNull();
  screen.getByText('5% at Workbench');

  const links = () => service.controls.sent({ operation: 'CreateCommerceStoreProductShortLink' });
  // Showing the list must not request links; the one request below comes from the press.
  expect(links()).toEqual([]);
  await press('Copy');
  await screen.findByText('Copied!');
  expect(links()).toHaveLength(1);
  expect(toasts).toMatchObject([{ type: 'success' }]);
});

test('a swiped row deletes its product, which comes back if that is refused', async () => {
  const { service, toasts } = await openTab();
  // Deleting takes two presses: the button behind the row, then the confirmation.
  const remove = async () => {
    await press(`Delete product: ${apron}`);
    await fireEvent.press(await screen.findByText('Delete product'));
  };
  // Searches the events as text, quotes included, so a longer name that merely starts alike
  // doesn't count.
  const deletions = () => JSON.stringify(trackedEvents(service)).includes('"SwipeToDeleteProduct"');

  await screen.findByText(apron);
  // Applies to the first attempt alone: the second one below goes through without the fault being
  // cleared.
  service.controls.refuse({ operation: 'DeleteCommerceStoreProduct' });
  await remove();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await screen.findByText(apron);
  // The deletion is tracked once it has succeeded, not when it is tried.
  expect(deletions()).toBe(false);

  await remove();
  await waitFor(() => expect(deletions()).toBe(true));
  expect(screen.queryByText(apron)).toBeNull();
});

test.each([true, false])('with the catalogue %s, the empty list leads to its way of adding', async (hasCatalogue) => {
  await openTab({
    flags: { mobile_store_enabled: hasCatalogue },
    prepare: ({ controls }) => controls.setShop({ items: 'none' }),
  });
  await press('Add Products');
  // The sheet is kept in a store and the screen in the navigation, so each case looks in a
  // different place. The target differs too: the creator's products with the catalogue, the
  // storefront without it.
  if (hasCatalogue) {
    expect(ShopBottomSheetStore.getState().currentScreen).toMatchObject({ addMode: { type: 'myProducts' } });
  } else {
    await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.AddProducts));
    expect(currentRoute()?.params).toMatchObject({ addMode: { type: 'myShop' } });
  }
});

test('own products are added to the storefront, but for those that are there', async () => {
  const { service } = await renderApp();
  await navigate(RootRoutes.AddFromMyProducts, { addMode: { type: 'myShop' } });
  // Waits for the list, and shows that products of the storefront are marked as added.
  await screen.findAllByText('Already added');
  await fireEvent.press(screen.getAllByRole('button', { name: 'Add' })[0]!);
  await press('Done');
  await waitFor(() => expect(currentRoute()?.name).not.toBe(RootRoutes.AddFromMyProducts));
  // The array must match in length too: one product was chosen, so exactly one edit is sent.
  await waitFor(() =>
    expect(service.controls.sent({ operation: 'EditCommerceStoreProduct' })).toMatchObject([
      { body: { input: { addedStandalone: true } } },
    ]),
  );
});
