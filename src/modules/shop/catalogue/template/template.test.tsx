/*
 * Runs the template screen inside the whole app and presses its one button, both in an add flow
 * and while browsing. The first test looks at the selection store, the other two at the requests
 * to the service, the resulting route and the store of new groups. Helpers build numbered
 * products, so that expectations can tell by title which of them got through.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LoadingOverlayStore } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';
import { sampleProduct } from '../../cards/sampleRecords';
import { toShopProducts } from '../../products/shopProduct';
import type { AddMode } from '../../shared/AddMode';
import { NewGroupStore, readNewGroup } from '../../stores/NewGroupStore';
import { ProductSelectorStore } from '../../stores/ProductSelectorStore';

const templateOf = (count: number) =>
  Array.from({ length: count }, (_, index) =>
    sampleProduct({ id: `found-${index}`, accountProductId: null, title: `Mug ${index}`, price: 1999 }),
  );

async function openTemplate(products: ReturnType<typeof templateOf>, addMode?: AddMode, user?: string) {
  const app = await renderApp({ user });
  const edges = products.map((node) => ({ node }));
  await navigate(RootRoutes.ShopCollectionTemplate, { storeProducts: { edges }, title: 'Mugs', addMode });
  return app;
}

const titlesOf = (products: readonly { details: { title: string } }[]) => products.map(({ details }) => details.title);

test('in an add flow, all products are picked, as far as they fit', async () => {
  const template = templateOf(10);
  // Together with one product of the template these make 25 picked products before the press.
  const others = Array.from({ length: 24 }, (_, index) => sampleProduct({ id: `other-${index}` }));
  await openTemplate(template, { type: 'myProducts' });
  const picked = toShopProducts([template[3]!, ...others]);
  await act(() => ProductSelectorStore.setState({ selectedProducts: picked }));
  const button = screen.getByRole('button', { name: 'Select all' });
  await fireEvent.press(button);
  // Five more fit, which makes 30. Mug 3 is among the first 25 and isn't added again, and Mug 6 to
  // Mug 9 find no room.
  expect(titlesOf(ProductSelectorStore.getState().selectedProducts.slice(25))).toEqual([
    'Mug 0',
    'Mug 1',
    'Mug 2',
    'Mug 4',
    'Mug 5',
  ]);
  // Some of the template's products are still unpicked.
  expect(button).toBeEnabled();

  // With the selection emptied all ten fit, and then the button has nothing left to do.
  await act(() => ProductSelectorStore.getState().resetStore());
  await fireEvent.press(button);
  expect(button).toBeDisabled();
});

test('while browsing, the products are copied into a new collection, except those that are refused', async () => {
  const { service, toasts } = await openTemplate(templateOf(3));
  // Only the first request is refused, so Mug 0 is missing from the collection below and one error
  // is shown.
  service.controls.refuse({ operation: 'addCommerceStoreProduct', status: 400 });
  await fireEvent.press(await screen.findByRole('button', { name: '+ Duplicate' }));
  await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.ShopCollection));
  expect(await screen.findByLabelText('Collection title')).toHaveDisplayValue('Mugs');
  expect(titlesOf(readNewGroup(currentRoute()?.key).products)).toEqual(['Mug 1', 'Mug 2']);
  expect(toasts).toMatchObject([{ type: 'error' }]);
  // The third request is the one for Mug 2: the refusal of the first didn't stop the others.
  expect(service.controls.sent({ operation: 'addCommerceStoreProduct' })[2]?.body).toMatchObject({
    input: { title: 'Mug 2', price: 1999, currency: 'USD', active: true, addedStandalone: false, vendor: null },
  });
});

test('an account that is selected meanwhile gets nothing of the copies', async () => {
  const { service } = await openTemplate(templateOf(1), undefined, 'theo@example.com');
  // Keeps the request unanswered, so that the account changes between the press and the response.
  service.controls.hold({ operation: 'addCommerceStoreProduct' });
  await fireEvent.press(await screen.findByRole('button', { name: '+ Duplicate' }));
  await switchAccount();
  await act(() => service.controls.release());
  // The overlay goes once the copying has ended. Without this wait, the checks below could pass
  // just because nothing had happened yet.
  await waitFor(() => expect(LoadingOverlayStore.getState().isVisible).toBe(false));
  expect(NewGroupStore.getState()).toEqual({});
  expect(currentRoute()?.name).not.toBe(RootRoutes.ShopCollection);
});
