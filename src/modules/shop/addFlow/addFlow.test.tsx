/*
 * Runs the add flow inside the whole app and checks both the current route and the stores behind
 * the screens. The helper gives each test its start, with the catalogue open and products picked
 * through the store instead of by pressing cards.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigatorUtils } from '@/navigation/RootNavigatorUtils';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { sampleProduct } from '../cards/sampleRecords';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';
import { ShopProductStore } from '../stores/ShopProductStore';

async function pick(...titles: string[]) {
  const { service } = await renderApp();
  const { toggleSelectedProduct } = ProductSelectorStore.getState();
  await navigate(RootRoutes.AddFromCatalog, { addMode: { type: 'myShop' } });
  // The title doubles as the id, so the titles in one call must differ.
  const products = titles.map((title) => sampleProduct({ id: title, accountProductId: null, title }));
  // Picks only after the flow has opened, because a flow starts with an empty selection.
  await act(() => products.forEach((product) => toggleSelectedProduct(mapProductFragmentToShopProduct(product))));
  return service;
}

test('what is picked can be reduced, and is discarded only after a question', async () => {
  await pick('Mug', 'Bowl');
  await press('2 products');
  await press('Delete Mug');
  await press('Delete: Mug');
  await press('Done');
  await screen.findByRole('button', { name: '1 product' });

  await press('Close');
  expect(await screen.findByText('Discard 1 product?')).toBeOnTheScreen();
  await press('Cancel');
  expect(currentRoute()?.name).toBe(RootRoutes.AddFromCatalog);
  await press('Close');
  await press('Discard');
  await waitFor(() => expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList'));
  // Waited for separately, as the Discard button only closes the screen and doesn't empty the
  // selection itself.
  await waitFor(() => expect(ProductSelectorStore.getState().selectedProducts).toEqual([]));
});

test('Done closes the flow and adds once, however often it is pressed', async () => {
  const service = await pick('Mug');
  const done = await screen.findByRole('button', { name: 'Done' });
  await fireEvent.press(done);
  // Presses the same element again after the first press has begun to close the flow. The single
  // request expected below shows that the second press adds nothing.
  await fireEvent.press(done);
  await screen.findByRole('heading', { name: 'Product added' });
  expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList');
  expect(service.controls.sent({ operation: 'addCommerceStoreProducts' })).toHaveLength(1);
});

test('a flow that starts above another one finds nothing of it, and leaves it as it was', async () => {
  await pick('Mug');
  const [mug] = ProductSelectorStore.getState().selectedProducts;
  await act(() => ShopProductStore.getState().setProducts([mug!]));
  // A function, so that each retry of waitFor reads both stores afresh.
  const left = () => [
    ProductSelectorStore.getState().selectedProducts,
    [...ShopProductStore.getState().productsMap.values()],
  ];
  // The order of the passes matters. The first steps back to the catalogue and must find Mug
  // restored in both stores, which the second needs as its start. The second closes the
  // catalogue's flow as well, so nothing is left.
  for (const closeAll of [false, true]) {
    await navigate(RootRoutes.ShopCollection, undefined);
    await navigate(RootRoutes.AddProducts, { addMode: { type: 'collection', isPost: false } });
    await waitFor(() => expect(left()).toEqual([[], []]));
    if (closeAll) await act(() => RootNavigatorUtils.NavigatorRef.dispatch(StackActions.popToTop()));
    else {
      // One step back for each of the two screens opened above.
      await goBack();
      await goBack();
    }
    await waitFor(() => expect(left()).toEqual(closeAll ? [[], []] : [[mug], [mug]]));
  }
});
