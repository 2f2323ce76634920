/*
 * Runs the product editor inside the whole app against a test service. The tests open a product
 * through the route, type into the fields and press Done, then check what was sent and what is
 * held locally. Between them they cover both ways of saving: an edit sent to the service for a
 * product with an `accountProductId`, and a copy in `ShopProductStore` for one without.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GetCommerceStoreProductsForAccountDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { enter, press } from '@test/userActions';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ShopProductStore } from '../../stores/ShopProductStore';
import { mapProductFragmentToShopProduct } from '../shopProduct';

const field = (name: string) => screen.getByLabelText(name);
/**
 * Waits until the editor has closed, so it only suits edits that `submit` accepts.
 */
const finish = async () => {
  await press('Done');
  await waitFor(() => expect(currentRoute()?.name).not.toBe(RootRoutes.EditShopProduct));
};

/**
 * Reads the products through the app's own Apollo client, so a later call also shows what an edit
 * has changed there.
 */
async function loadProducts() {
  const variables = { accountUuid: selectedAccountUuid() };
  const { data } = await client.query({ query: GetCommerceStoreProductsForAccountDocument, variables });
  return data!.getCommerceStoreProductsForAccount!.storeProducts!;
}

async function openEditor(inputProduct: ShopProduct) {
  await navigate(RootRoutes.EditShopProduct, { inputProduct });
  await screen.findByLabelText('Price');
}

async function openSavedProduct(title: string) {
  const app = await renderApp();
  const product = mapProductFragmentToShopProduct((await loadProducts()).find((record) => record.title === title)!);
  await openEditor(product);
  // A function, because the list of sent edits grows during a test.
  const edits = () => app.service.controls.sent({ operation: 'EditCommerceStoreProduct' });
  return { ...app, product, edits };
}

test('saves what changed with the price as typed, and takes a refused edit back', async () => {
  const { service, toasts, product, edits } = await openSavedProduct('Linen Apron from Porto');
  await fireEvent.changeText(field('Price'), '12,5');
  // The "x" makes the text neither an incomplete amount nor a number, so the field ignores this
  // change and keeps "12,5".
  await fireEvent.changeText(field('Price'), '12,5x');
  expect(field('Price')).toHaveDisplayValue('12,5');

  service.controls.refuse({ operation: 'EditCommerceStoreProduct' });
  // The editor closes although the service refuses, since saving doesn't wait for the answer. The
  // refusal shows up afterwards as an error toast.
  await finish();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await openEditor(product);
  expect(field('Price')).toHaveDisplayValue('52.50');

  // On phones a press doesn't blur the field.
  await fireEvent.changeText(field('Title'), 'Apron');
  // No blur follows, so `submit` itself has to settle the price: "12,5" becomes "12.50", which is
  // sent as 1250.
  await fireEvent.changeText(field('Price'), '12,5');
  await finish();
  await waitFor(() => expect(edits()).toHaveLength(2));
  // The refused edit is at index 0. `active` and `addedStandalone` aren't form values, so they are
  // added after the form has handed over its changes.
  expect(edits()[1]).toMatchObject({
    body: { input: { title: 'Apron', price: 1250, currency: 'EUR', active: true, addedStandalone: true } },
  });
  await waitFor(async () => expect((await loadProducts()).some(({ title }) => title === 'Apron')).toBe(true));
  // A product of the creator's own is never copied into the store.
  expect(ShopProductStore.getState().productsMap.size).toBe(0);
});

test('yen have no hundredths, an unclear price isn’t taken, an emptied one returns, and an unchanged product isn’t saved', async () => {
  const { edits } = await openSavedProduct('Tea Bowl from Mino');
  expect(field('Price')).toHaveDisplayValue('4800');
  // Each character is allowed while typing, but the grouping gives no number. So the text stays as
  // typed and the field turns invalid.
  await enter('Price', '1,00,0');
  // Not `finish()`, which would wait for the editor to close.
  await press('Done');
  expect(screen.getByText('Check the price')).toBeOnTheScreen();
  expect(field('Price')).toHaveDisplayValue('1,00,0');
  // An empty text counts as no input instead of an unclear price. Settling puts back 4800, which
  // equals the saved value, so nothing is left to send.
  await enter('Price', '');
  expect(field('Price')).toHaveDisplayValue('4800');
  await finish();
  expect(edits()).toEqual([]);
});

test('a product that isn’t saved yet keeps its edits until it is added', async () => {
  const { service } = await renderApp();
  const saved = mapProductFragmentToShopProduct((await loadProducts())[0]!);
  // The empty `accountProductId` sends the save to the store, and without a `catalogInstanceId`
  // the price can be edited.
  const found = { ...saved, id: 'found', accountProductId: '', catalogInstanceId: null };
  await openEditor(found);
  await fireEvent.changeText(field('Title'), 'Mine');
  await fireEvent.changeText(field('Price'), '7');
  await finish();
  const copy = ShopProductStore.getState().productsMap.get('found');
  // The price goes from "7" through "7.00" and the stored 700 back to "7", the form in which a
  // `ShopProduct` holds it.
  expect(copy).toEqual({ ...found, details: { ...found.details, title: 'Mine', price: '7' } });
  expect(service.controls.sent({ operation: 'EditCommerceStoreProduct' })).toEqual([]);

  // It is edited on from there. Of a catalogue product, the retailer decides the price.
  ShopProductStore.getState().setProducts([{ ...copy!, catalogInstanceId: 'instance' }]);
  // Opened with the original `found`, so the title "Mine" can only come from the copy in the
  // store.
  await openEditor(found);
  expect(field('Title')).toHaveDisplayValue('Mine');
  expect(field('Price')).toBeDisabled();
});
