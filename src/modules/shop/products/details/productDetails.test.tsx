/*
 * Runs the whole app against a controllable service and follows a product's details from loading
 * to deletion. The first test is one long sequence in which each step relies on the screens and
 * toasts left by the one before; the second opens an id that the service doesn't have.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { GetCommerceStoreItemsForAccountDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, goBack, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { openProductDetails } from '../openProductDetails';

/**
 * Goes through the menu and the confirmation, and returns without waiting for the outcome, so each
 * caller has to wait for what it expects.
 */
async function deleteProduct() {
  await press('More');
  await press('Delete', 'menuitem');
  await press('Delete product');
}

test('a product loads by itself, and is deleted only if the service accepts it', async () => {
  const { service, toasts } = await renderApp();
  // This query bypasses the cache, so the details screen still has to load the product itself.
  const { data } = await client.query({
    query: GetCommerceStoreItemsForAccountDocument,
    variables: { accountUuid: selectedAccountUuid() },
    fetchPolicy: 'no-cache',
  });
  const collection = data!.getCommerceStoreItemsForAccount!.items!.find(
    (item) => 'storeProducts' in item && item.title,
  )!;
  // The check repeats the one in find, which doesn't narrow the type of its result.
  const { accountProductId, title } = 'storeProducts' in collection ? collection.storeProducts![0]! : collection;

  // Fails the product list until the faults are cleared, so that Try Again is what makes it load.
  service.controls.refuse({ operation: 'GetCommerceStoreProductsForAccount', status: 500, times: 9 });
  await act(() => openProductDetails(accountProductId!, true));
  await screen.findByRole('button', { name: 'Try Again' });
  service.controls.clearFaults();
  await press('Try Again');
  await screen.findByRole('heading', { name: title! });
  await screen.findByRole('button', { name: collection.title! });

  service.controls.refuse({ operation: 'DeleteCommerceStoreProduct' });
  await deleteProduct();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await screen.findByRole('button', { name: collection.title! });
  // A refused deletion must leave the collections alone too.
  expect(service.controls.sent({ operation: 'DeleteCommerceStoreProductFromCollection' })).toEqual([]);

  // Its details are open twice, with one of its collections between them.
  await press(collection.title!);
  await waitFor(() => expect(currentRoute()?.name).toBe('Corvessa.ShopCollection'));
  await act(() => openProductDetails(accountProductId!, true));
  await deleteProduct();
  await waitFor(() => expect(currentRoute()?.name).toBe('Corvessa.ShopCollection'));
  // Going back skips the first details screen, which shows that the deletion removed both and not
  // just the one on top.
  await goBack();
  await waitFor(() => expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList'));
  // The first toast is still the error from the refused attempt.
  expect(toasts[1]).toMatchObject({ type: 'success' });
  await waitFor(() =>
    expect(service.controls.sent({ operation: 'DeleteCommerceStoreProductFromCollection' })).not.toEqual([]),
  );
  // The screen needs it in two places.
  expect(service.controls.sent({ operation: 'CreateCommerceStoreProductShortLink' })).toHaveLength(1);
});

test('a product that was deleted elsewhere can only be left', async () => {
  await renderApp();
  await act(() => openProductDetails('deleted', true));
  await screen.findByText('This product no longer exists.');
  // A query that returns null is needed here, since the find variants fail when nothing matches.
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull();
  await press('Back');
  await waitFor(() => expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList'));
});
