/*
 * Runs the product screens inside the app and checks what their add buttons do in and outside an
 * add flow. openProduct puts the product into ShopProductStore and opens its screen; the tests
 * then press buttons and look at the requests, the route and the stores.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { sampleShopProduct } from '../../cards/sampleRecords';
import { ProductSelectorStore } from '../../stores/ProductSelectorStore';
import { ShopProductStore } from '../../stores/ShopProductStore';

const product = sampleShopProduct({ accountProductId: null, title: 'Mug', currency: 'EUR' });

async function openProduct(inAddFlow: boolean) {
  const app = await renderApp();
  // The screen is given just an id, so the product has to be in the store before navigating there.
  await act(() => ShopProductStore.getState().setProducts([product]));
  await navigate(RootRoutes.ViewCatalogProduct, { productId: product.id, inAddFlow });
  await screen.findByRole('heading', { name: 'Mug' });
  return app;
}

test('outside an add flow a product goes to the storefront at once, from its page too', async () => {
  const operation = 'addCommerceStoreProduct';
  const { service, toasts } = await openProduct(false);
  // The first attempt fails, and the product screen must stay open for another try.
  service.controls.refuse({ operation });
  await press('Add product');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(currentRoute()?.name).toBe(RootRoutes.ViewCatalogProduct);

  await press('View');
  // The answer is held back so that the overlay can be observed while the request is under way.
  const respond = service.controls.hold({ operation });
  await press('Add to Shop');
  // Until then, going back would lead to a page that offers to add it again.
  expect(await screen.findByTestId('loading-overlay')).toBeOnTheScreen();
  respond();
  await screen.findByRole('heading', { name: 'Product added' });
  // The preview and the product screen below it have both closed.
  expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList');
  // The refused attempt was sent as well, so the last request is the one to check.
  expect(service.controls.sent({ operation }).at(-1)).toMatchObject({
    body: { input: { title: 'Mug', price: 2400, currency: 'EUR', vendor: 'Mugs', addedStandalone: true } },
  });
});

test('edits made outside an add flow are gone once the product is closed', async () => {
  await openProduct(false);
  await goBack();
  // The edits are removed by an effect's cleanup when the screen unmounts, which may come after
  // goBack has resolved.
  await waitFor(() => expect(ShopProductStore.getState().productsMap.size).toBe(0));
});

test('in an add flow a product is only picked, and one that is picked is taken out', async () => {
  const { service } = await openProduct(true);
  await press('View');
  // Picks the product and closes the preview, which leads back to the product screen.
  await press('Add to Shop');
  expect(ProductSelectorStore.getState().selectedProducts).toEqual([product]);
  // Toggles the same product a second time, so it leaves the selection, and the product screen
  // closes too.
  await press('Add product');
  expect(ProductSelectorStore.getState().selectedProducts).toEqual([]);
  await waitFor(() => expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList'));
  expect(service.controls.sent({ operation: 'addCommerceStoreProduct' })).toEqual([]);
});
