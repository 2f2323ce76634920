/*
 * Runs the catalogue inside the whole app, against a service that can be told to refuse requests
 * and asked what it was sent. Two ways lead in: the Explore tab, where products are looked at, and
 * the add screen, where they are picked. Outcomes are read from the screen and from two stores,
 * one of picked products and one of viewed ones.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { press } from '@test/userActions';
import { sampleProducts } from '../cards/sampleRecords';
import { toShopProducts } from '../products/shopProduct';
import { ShopSearchHistoryStore } from '../search/ShopSearchHistoryStore';
import type { AddMode } from '../shared/AddMode';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';

// The tests share this store; without the reset, products viewed in one could turn up in the
// `viewed()` of the next.
beforeEach(() => ShopSearchHistoryStore.getState().resetAllSearchHistory());

const picked = () => ProductSelectorStore.getState().selectedProducts.map(({ details }) => details.title);
const viewed = () => ShopSearchHistoryStore.getState().recentlyViewedProducts.map(({ details }) => details.title);

/**
 * The caller's flags are spread last, so a test can add to `mobile_store_enabled` or override it.
 */
async function openTab({ flags, prepare }: AppOptions = {}) {
  const app = await renderApp({ flags: { mobile_store_enabled: true, ...flags }, prepare });
  await fireEvent.press(screen.getByLabelText('Shop'));
  await press('Explore', 'tab');
  return app;
}

async function openAddFlow(addMode: AddMode, prepare?: AppOptions['prepare']) {
  const app = await renderApp({ prepare });
  await navigate(RootRoutes.AddFromCatalog, { addMode });
  return app;
}

test('in the tab, a product opens', async () => {
  await openTab();
  for (const title of [/Linen Vase/, /Speckled Table Lamp/, /Linen Vase/]) {
    await press(title);
    await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.ViewCatalogProduct));
    await goBack();
  }
  // Three visits leave two entries, as the vase isn't listed twice, and looking at a product picks
  // nothing.
  expect(viewed()).toEqual(['Linen Vase', 'Speckled Table Lamp']);
  expect(picked()).toEqual([]);
});

test('while adding, products are picked from the sections and the search, until the screen closes', async () => {
  const { service } = await openAddFlow({ type: 'myProducts' });
  await press(/Linen Vase/, 'checkbox');
  const field = await screen.findByRole('searchbox', { name: 'Search millions of products' });
  await fireEvent.changeText(field, 'mug');
  // The name may match more than once, for which findByRole would throw, so the last match is
  // taken.
  await fireEvent.press((await screen.findAllByRole('checkbox', { name: /Speckled Mug/ })).at(-1)!);
  expect(screen.queryByText('Trending now')).toBeNull();
  expect(picked()).toEqual(['Linen Vase', 'Speckled Mug']);

  await fireEvent.changeText(field, '');
  expect(await screen.findByRole('checkbox', { name: /Linen Vase/ })).toBeChecked();
  await press(/Linen Vase/, 'checkbox');
  expect(picked()).toEqual(['Speckled Mug']);
  // A first page is a request without `afterSection` in its body. Just one of them shows that the
  // sections were hidden during the search and not loaded anew after it.
  const firstPages = service.controls
    .sent({ operation: 'CommerceCatalogLayout' })
    .filter(({ body }) => !JSON.stringify(body).includes('afterSection'));
  expect(firstPages).toHaveLength(1);

  await goBack();
  await waitFor(() => expect(picked()).toEqual([]));
});

test('a 31st product isn’t picked, but counts as viewed', async () => {
  // Thirty products fill the selection, so the vase would be the 31st: the selection has to stay
  // as it was while the vase still enters the history.
  const products = toShopProducts(sampleProducts(30));
  await openAddFlow({ type: 'myProducts' }, () => ProductSelectorStore.setState({ selectedProducts: products }));
  await press(/Linen Vase/, 'checkbox');
  expect(ProductSelectorStore.getState().selectedProducts).toEqual(products);
  expect(viewed()).toEqual(['Linen Vase']);
});

test('banners lead to their own layout, except while the storefront is filled', async () => {
  await openAddFlow({ type: 'myShop' });
  // Waits for a section that does show; before the layout has loaded, the banner would be missing
  // in any case.
  await screen.findByText('Top retailers');
  expect(screen.queryByText('A studio to love')).toBeNull();
  await goBack();
  await navigate(RootRoutes.AddFromCatalog, { addMode: { type: 'myProducts' } });
  await press(/A studio to love/);
  await waitFor(() => expect(currentRoute()).toMatchObject({ name: RootRoutes.ShopCatalogBannerList }));
  expect(currentRoute()?.params).toMatchObject({ addMode: { type: 'myProducts' } });
});

test('a catalogue that fails to load can still be searched, and loaded again', async () => {
  const { service } = await openAddFlow({ type: 'myShop' }, ({ controls }) =>
    controls.refuse({ operation: 'CommerceCatalogLayout', times: 9 }),
  );
  await screen.findByText('Try Again');
  const field = screen.getByRole('searchbox', { name: 'Search millions of products' });
  await fireEvent.changeText(field, 'mug');
  await screen.findAllByText('Speckled Mug');
  await fireEvent.changeText(field, '');
  // Lifts whatever is left of the nine refusals, so that the next try gets through.
  service.controls.clearFaults();
  await press('Try Again');
  expect(await screen.findByText('Trending now')).toBeOnTheScreen();
});

test('a bonus on commissions shows until it is dismissed', async () => {
  await openTab({ flags: { commission_bonus_rates: { bonusRate: 1.5 } } });
  await screen.findByText("You're earning 1.5x commissions!");
  await navigate(RootRoutes.AddFromCatalog, { addMode: { type: 'myProducts' } });
  const title = await screen.findByText("You're earning 1.5x commissions!");
  // The title's parent is the column of texts, and the parent of that is the card. Looking within
  // the card avoids close buttons elsewhere on the screen.
  const card = title.parent!.parent!;
  await fireEvent.press(within(card).getByRole('button', { name: 'Close' }));
  await goBack();
  await waitFor(() => expect(screen.queryByText(/commissions!/)).toBeNull());
  // Leaving the tab and coming back must not revive the card either.
  await press('Edit', 'tab');
  await press('Explore', 'tab');
  await screen.findByText('Trending now');
  expect(screen.queryByText(/commissions!/)).toBeNull();
});

test('a bonus that would lower commissions is reported instead', async () => {
  const { service } = await openTab({ flags: { commission_bonus_rates: { bonusRate: 0.5 } } });
  await screen.findByText('Trending now');
  expect(screen.queryByText(/commissions!/)).toBeNull();
  // A rate of 0.5 would halve commissions, so no card shows and the rate turns up among the
  // monitoring requests.
  const reports = service.controls.sent({ operation: 'POST /sink/monitoring' }).map(({ body }) => body);
  expect(reports).toContainEqual(expect.objectContaining({ message: 'Invalid commission bonus rate 0.5' }));
});
