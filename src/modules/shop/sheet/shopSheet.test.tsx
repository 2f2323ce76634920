/*
 * Drives the shop's sheet inside the whole rendered app: a test puts a view into
 * `ShopBottomSheetStore`, acts on what is on the screen, and checks the outcome there, in toasts
 * and tracked events, or by asking the service again. `service.controls` makes chosen operations
 * fail, so the tests cover both the way back after a refusal and the attempt that succeeds.
 * `renderApp` comes first in each test, before the store or the client is used.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GetCommerceStoreItemsForAccountDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { DeepLinking } from '@/navigation/deepLinks/DeepLinking';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';
import type { GroupKind } from '../shared/GroupKind';
import type { ShopBottomSheetScreen } from '../shared/ShopBottomSheetScreen';
import { readNewGroup } from '../stores/NewGroupStore';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

const show = (view: ShopBottomSheetScreen) => act(() => ShopBottomSheetStore.getState().navigate(view));

/** The titled collections, or posts, as the service holds them. The app's cache learns nothing of them. */
async function readGroups(kind: GroupKind) {
  const { data } = await client.query({
    query: GetCommerceStoreItemsForAccountDocument,
    variables: { accountUuid: selectedAccountUuid() },
    fetchPolicy: 'no-cache',
  });
  const { items, posts } = data?.getCommerceStoreItemsForAccount ?? {};
  // Products can stand between the collections in `items`; they are no groups and are dropped.
  const collections = (items ?? []).filter((item) => item.__typename === 'CommerceCollection');
  // An untitled group is left out, because the tests find a group's checkbox by its title.
  return (kind === 'post' ? (posts ?? []) : collections)
    .filter(({ title }) => title)
    .map(({ title, storeProducts }) => ({ title: title!, products: storeProducts ?? [] }));
}

test('a view leads back to the one before, over any route, until the sheet closes', async () => {
  await renderApp();
  await navigate(RootRoutes.ShopEditCollectionProducts, {});
  await show({ type: 'default' });
  expect(await screen.findByText('Add to your Shop')).toBeOnTheScreen();
  // 'myProducts' hides that source, so 'Explore' shows but 'My Products' doesn't. This is the
  // second view, so Back has one to return to.
  await show({ type: 'product', addMode: { type: 'myProducts' } });
  expect(screen.getByText('Explore')).toBeOnTheScreen();
  expect(screen.queryByText('My Products')).toBeNull();
  await press('Back');
  expect(screen.getByText('Add to your Shop')).toBeOnTheScreen();

  const [, closeButton] = screen.getAllByRole('button', { name: 'Close' }); // The first is the backdrop.
  await fireEvent.press(closeButton!);
  await waitFor(() => expect(screen.queryByText('Add to your Shop')).toBeNull());
  // Closing has emptied the history: the same view, now opened first, has no Back button.
  await show({ type: 'product', addMode: { type: 'myShop' } });
  expect(screen.getByText('My Products')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

test('the sheet makes way for the screen that a link opens', async () => {
  await renderApp();
  await show({ type: 'default' });
  await screen.findByText('Add to your Shop');
  // The link is followed with the sheet open and without a press in it, so the sheet has to close
  // by itself.
  await act(() => DeepLinking.navigate('corvessa://settings/seo'));
  await waitFor(() => expect(screen.queryByText('Add to your Shop')).toBeNull());
  expect(currentRoute()?.name).toBe(RootRoutes.SEOSetting);
});

const moves = [
  { kind: 'collection', view: 'addToCollection', operation: 'AddCommerceStoreProductsToCollection' },
  { kind: 'post', view: 'addToPost', operation: 'AddCommerceStoreProductsToStorefrontPosts' },
] as const;

test.each(moves)('moves a product to another $kind; if that refuses it, it stays where it was', async (move) => {
  const { kind, view, operation } = move;
  const { service, toasts } = await renderApp();
  const groups = await readGroups(kind);
  // `from` holds the product and `to` doesn't, so the move has to change both groups.
  const from = groups.find(({ products }) => products.length > 0)!;
  const product = mapProductFragmentToShopProduct(from.products[0]!);
  const contains = ({ products }: typeof from) =>
    products.some(({ accountProductId }) => accountProductId === product.accountProductId);
  const to = groups.find((group) => !contains(group))!;
  const box = ({ title }: typeof from) => screen.getByRole('checkbox', { name: new RegExp(`^${title}`) });

  // The first load of the groups fails, so the view has to offer 'Try Again' and tick the right
  // group after the second load.
  service.controls.refuse({ operation: 'GetCommerceStoreItemsForAccount' });
  await show({ type: view, products: [product] });
  await press('Try Again');
  await waitFor(() => expect(box(from)).toBeChecked());

  async function moveProduct() {
    await fireEvent.press(box(from));
    await fireEvent.press(screen.getByText(to.title));
    await press('Done');
  }
  // The refused attempt has to put both checkboxes back: `from` ticked, `to` empty. The sheet
  // stays open for the second attempt, which goes through.
  service.controls.refuse({ operation });
  await moveProduct();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await waitFor(() => expect(box(from)).toBeChecked());
  expect(box(to)).not.toBeChecked();

  await moveProduct();
  await waitFor(() => expect(screen.queryByText('Done')).toBeNull());
  // The product must end up in `to` and in any third group that had it before. With it in A and C
  // but not in B, moving it from A to B leaves B and C, in the order of the service.
  const expected = groups.filter((group) => group === to || (group !== from && contains(group)));
  expect((await readGroups(kind)).filter(contains).map(({ title }) => title)).toEqual(
    expected.map(({ title }) => title),
  );
  expect(trackedEvents(service)).toContainEqual(
    expect.objectContaining({ eventType: 'ShopProductAddFlowCompleted', productId: [product.id] }),
  );
});

test('a confirmed product is taken off the storefront only if the service accepts it', async () => {
  const { service, toasts } = await renderApp({
    flags: { mobile_store_enabled: true },
    prepare: ({ controls }) => controls.setShop({ amazonEnrolled: false }),
  });
  const records = (await readGroups('collection')).flatMap(({ products }) => products);
  // `id` is replaced by `accountProductId`, since the details screen below is opened with
  // `first.id` as the account's product id.
  const [first, second] = records.map((record) =>
    mapProductFragmentToShopProduct({ ...record, id: record.accountProductId!, vendorDisplayName: 'AMAZON' }),
  );
  await navigate(RootRoutes.ShopProductDetails, { accountProductId: first!.id }); // It loads the creator's products.
  await show({ type: 'productAdded', products: [first!, second!] });
  expect(await screen.findByText('2 products added')).toBeOnTheScreen();
  // A post is offered for a single product: with two the button is missing, with one it appears.
  expect(screen.queryByRole('button', { name: 'Add to post' })).toBeNull();

  await show({ type: 'productAdded', products: [first!] });
  expect(await screen.findByRole('button', { name: 'Add to post' })).toBeOnTheScreen();
  expect(await screen.findByText('Your Amazon products will be live soon')).toBeOnTheScreen();
  const box = () => screen.getByRole('checkbox', { name: /^Display on Shop home/ });
  await waitFor(() => expect(box()).toBeChecked());
  service.controls.refuse({ operation: 'EditCommerceStoreProduct', status: 400 });
  await fireEvent.press(box());
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await waitFor(() => expect(box()).toBeChecked());
  await fireEvent.press(box());
  // Two requests in all: the refused one and the accepted one.
  await waitFor(() => expect(service.controls.sent({ operation: 'EditCommerceStoreProduct' })).toHaveLength(2));
  expect(box()).not.toBeChecked();
});

test('a new post starts with its product alone, also above the editor of another one', async () => {
  await renderApp();
  const records = (await readGroups('collection')).flatMap(({ products }) => products);
  // The second round starts while the first product's post is still in its editor. `readNewGroup`
  // is asked by route key, so each editor has to hold its own product and not the other's.
  for (const record of records.slice(0, 2)) {
    const product = mapProductFragmentToShopProduct(record);
    await show({ type: 'addToPost', products: [product] });
    await press('New post');
    await waitFor(() => expect(readNewGroup(currentRoute()?.key).products).toEqual([product]));
  }
});
