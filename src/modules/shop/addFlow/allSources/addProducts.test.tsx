/*
 * Drives the two add screens through the rendered app, with a controllable service behind it. The
 * first group enters URLs and follows the outcome through messages, the current route, the
 * requests sent and the selector store. The second group checks which tabs show and how a URL
 * replaces them. Many steps wait for a text before going on, because lookups and additions finish
 * asynchronously.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';
import { ProductSelectorStore } from '../../stores/ProductSelectorStore';

/**
 * A function, because `getState` returns the state of that moment; a stored value would go stale
 * after the next pick.
 */
const picked = () => ProductSelectorStore.getState().selectedProducts;

/**
 * Has no scheme, so these tests also rely on the URL check accepting a bare host and path.
 */
const custom = 'my-shop.example/blue-mug';
/**
 * A page that the catalogue also has a record of, which leads to the exact match while the flag is
 * on.
 */
const exact = 'https://www.claywarehouse.example/products/everyday-mug-2';

async function openUrlScreen(flags: AppOptions['flags'] = { mobile_store_enabled: true }) {
  const app = await renderApp({ flags });
  await navigate(RootRoutes.AddShopProduct, { addMode: { type: 'myShop' } });
  return app;
}

/**
 * The text is changed and submitted in two awaited steps, because the submit handler reads the
 * text of the last render.
 */
async function submitUrl(url: string) {
  const field = await screen.findByLabelText('Enter a product URL');
  await fireEvent.changeText(field, url);
  await fireEvent(field, 'submitEditing');
}

describe('adding by URL', () => {
  // Goes through a found product, text that is no URL, a page without a product, a refused URL and
  // a failing service, on one open screen so that leftovers of one outcome would show in the next.
  test('each URL has its own outcome, and what is picked stays until the field is cleared', async () => {
    const { service } = await openUrlScreen();
    await submitUrl(custom);
    await screen.findByText('Blue Mug');
    // Similar items can have Add buttons as well. The page's own product is rendered before them,
    // so the first button is the one that yields a custom product.
    await fireEvent.press(screen.getAllByRole('button', { name: 'Add' })[0]!);
    expect(picked()).toMatchObject([{ productAddType: 'CUSTOM_PRODUCT' }]);

    // The input bar stops this text before it reaches the screen, so the URL and its result stay
    // as they were.
    await submitUrl('blue mug');
    await screen.findByText('Please enter a valid URL');
    expect(screen.getByText('Blue Mug')).toBeOnTheScreen();

    await submitUrl('my-shop.example');
    await screen.findByText(/^Sorry, we had trouble finding this/);

    await submitUrl('my-shop.unsafe.example/blue-mug');
    await screen.findByText(/^Unsafe URL. Appeal/);
    // For an unsafe URL the error section gets a title in place of the general text, so the
    // earlier message must be gone.
    expect(screen.queryByText(/^Sorry/)).toBeNull();

    service.controls.refuse({ operation: 'GetCommerceStoreProductAndSimilarProductsDetails', status: 500, times: 9 });
    await submitUrl('my-shop.example/paper-kite');
    await screen.findByText('Try Again');
    expect(screen.queryByText(/^Unsafe URL/)).toBeNull();
    // Lifted before the retry, which would otherwise meet the same refusal.
    service.controls.clearFaults();
    await press('Try Again');
    await screen.findByText('Paper Kite');

    // The pick was made at the first URL and has outlasted four further submissions.
    expect(picked()).toHaveLength(1);
    await press('Clear search');
    expect(picked()).toEqual([]);
    // One for each URL, and one for the retry.
    const lookups = () => trackedEvents(service).filter((event) => JSON.stringify(event).includes('ProductUrlEntered'));
    // The count is made up of the mug, the bare host, the unsafe URL, the failed kite and its
    // retry: 1 + 1 + 1 + 1 + 1 = 5. The text `blue mug` was not entered and adds nothing.
    await waitFor(() => expect(lookups()).toHaveLength(5));
  });

  test('the exact product is added at once at its commission, and then can only be viewed', async () => {
    const { service } = await openUrlScreen();
    await submitUrl(exact);
    await screen.findByText('Product found on Corvessa shops');
    await press('Add to Shop at 6%');
    await screen.findByText('Product added');
    // Nothing was picked, so the add screen is left once the product is added.
    expect(currentRoute()?.name).not.toBe(RootRoutes.AddShopProduct);
    expect(service.controls.sent({ operation: 'addCommerceStoreProduct' })).toMatchObject([
      { body: { input: { addedStandalone: true } } },
    ]);

    // On the second visit the product is among the creator's own, so the match offers View in
    // place of the two add buttons.
    await navigate(RootRoutes.AddShopProduct, { addMode: { type: 'myShop' } });
    await submitUrl(exact);
    await press('View');
    await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.ShopProductDetails));
  });

  // Counterpart of the test above: with one product picked, the screen must stay open after the
  // addition, or the pick would be lost.
  test('adding the exact product keeps what was picked before', async () => {
    await openUrlScreen();
    await submitUrl(custom);
    await fireEvent.press((await screen.findAllByRole('button', { name: 'Add' }))[0]!);
    await submitUrl(exact);
    await press('Use your URL');
    await screen.findByText('Product added');
    expect(currentRoute()?.name).toBe(RootRoutes.AddShopProduct);
    expect(picked()).toHaveLength(1);
  });

  // Nothing is picked yet when the button is pressed; the pick follows while the request is held.
  // A decision to close the screen taken at the press would therefore discard it.
  test('a late response leaves alone what the user has gone on to', async () => {
    const { service } = await openUrlScreen();
    service.controls.hold({ operation: 'addCommerceStoreProduct' });
    await submitUrl(exact);
    await press('Use your URL');
    await submitUrl(custom);
    await fireEvent.press((await screen.findAllByRole('button', { name: 'Add' }))[0]!);
    service.controls.release();
    await screen.findByText('Product added');
    expect(currentRoute()?.name).toBe(RootRoutes.AddShopProduct);
    expect(picked()).toHaveLength(1);
  });

  // Uses the URL that has a catalogue record, to show that the flag alone switches off both the
  // match and the similar items.
  test('without the catalogue only the product of the page is offered', async () => {
    await openUrlScreen({ mobile_store_enabled: false });
    await submitUrl(exact);
    // Waits for the result first, since the two absence checks would also pass while the lookup is
    // still loading.
    await screen.findByText(/Everyday Mug/);
    expect(screen.queryByText('Product found on Corvessa shops')).toBeNull();
    expect(screen.queryByText('Similar items')).toBeNull();
  });
});

describe('the add-products screen', () => {
  const open = async (options: AppOptions) => {
    const app = await renderApp(options);
    await navigate(RootRoutes.AddProducts, { addMode: { type: 'myShop' } });
    return app;
  };

  // Covers the four combinations of flag and products. The last one has no tabs and must show the
  // hint instead.
  test.each([
    { hasCatalogue: true, items: 'seeded', tabs: ['Explore', 'My Products'] },
    { hasCatalogue: true, items: 'none', tabs: ['Explore'] },
    { hasCatalogue: false, items: 'seeded', tabs: ['My Products'] },
    { hasCatalogue: false, items: 'none', tabs: [] },
  ] as const)('catalogue $hasCatalogue, products $items: $tabs', async ({ hasCatalogue, items, tabs }) => {
    await open({
      flags: { mobile_store_enabled: hasCatalogue },
      prepare: ({ controls }) => controls.setShop({ items }),
    });
    // Waits because the My Products tab appears after the products have loaded. For an empty list
    // this can pass at once, so the hint below is awaited separately.
    await waitFor(() => expect(screen.queryAllByRole('tab')).toHaveLength(tabs.length));
    for (const name of tabs) expect(screen.getByRole('tab', { name })).toBeOnTheScreen();
    if (tabs.length === 0) expect(await screen.findByText('Paste a link to add your first product!')).toBeOnTheScreen();
  });

  test('a URL in the search field takes the place of the tabs', async () => {
    await open({ flags: { mobile_store_enabled: true } });
    const field = await screen.findByLabelText('Search products or paste a link');
    await fireEvent.changeText(field, custom);
    await screen.findByText('Blue Mug');
    expect(screen.queryByRole('tab')).toBeNull();
    // Without a dot and a path the text is a plain query again, so the tabs return. No submit is
    // needed, as this field is checked on every change.
    await fireEvent.changeText(field, 'my-shop');
    await screen.findByRole('tab', { name: 'Explore' });
  });
});
