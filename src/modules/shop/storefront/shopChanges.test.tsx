/*
 * Tests the hooks that change the shop against a service that can refuse a request, hold it, or
 * lose its response. `useShop` joins the hooks in one component, `openShop` renders it and waits
 * for the data, and `summaryOf` reduces a shop to lines that can be compared. A test runs a
 * change, then compares what the hooks show with the earlier state, or with what `readService`
 * fetches past the cache. The table `cases` feeds two tests, one for refusals and one for lost
 * responses; the tests after it cover creation, changes that overlap, and changes made elsewhere.
 */
import { act, waitFor } from '@testing-library/react-native';
import {
  AddCommerceCollectionDocument,
  DeleteCommerceStoreProductDocument,
  EditCommerceStoreProductDocument,
  GetCommerceStoreItemsForAccountDocument,
  GetCommerceStoreProductsForAccountDocument,
} from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import type { SavedChange } from '@/services/graphql/saveChange';
import { renderSignedIn } from '@test/renderSignedIn';
import { returnToApp } from '@test/returnToApp';
import { useGroupChanges } from '../groups/useGroupChanges';
import { useCreateProducts } from '../products/useCreateProducts';
import { useProductChanges } from '../products/useProductChanges';
import { useProducts } from '../products/useProducts';
import type { ProductGroup, Storefront } from './storefrontCache';
import { useMoveInStorefront } from './useMoveInStorefront';
import { useStoreItems } from './useStoreItems';

type Shop = Pick<Storefront, 'items' | 'posts'> & { products?: readonly { id: string; active: boolean | null }[] };

/** What a creator sees of the shop: one line for each item, post and product. */
const summaryOf = ({ items, posts, products }: Shop) => ({
  shown: [...(items ?? []), ...(posts ?? [])].map((item) =>
    [
      item.title,
      item.active ? 'visible' : 'hidden',
      ...('storeProducts' in item ? (item.storeProducts ?? []) : []).map(
        ({ accountProductId, active }) => `${accountProductId}${active ? '' : ' hidden'}`,
      ),
    ].join(' '),
  ),
  products: products?.map(({ id, active }) => `${id}${active ? '' : ' hidden'}`),
});

/**
 * 'no-cache' neither reads nor writes the app's cache. Reading through it would compare the cache
 * with itself, and writing to it could mend a wrong state before the comparison.
 */
async function readService() {
  const options = { variables: { accountUuid: selectedAccountUuid() }, fetchPolicy: 'no-cache' } as const;
  const [shop, library] = await act(() =>
    Promise.all([
      client.query({ query: GetCommerceStoreItemsForAccountDocument, ...options }),
      client.query({ query: GetCommerceStoreProductsForAccountDocument, ...options }),
    ]),
  );
  const { items = null, posts = null } = shop.data?.getCommerceStoreItemsForAccount ?? {};
  return summaryOf({ items, posts, products: library.data?.getCommerceStoreProductsForAccount?.storeProducts ?? [] });
}

/**
 * One component for all hooks, so that a change made by one shows up in the data of the others
 * through `result.current`.
 */
function useShop() {
  const { items = null, posts = null } = useStoreItems();
  const { products } = useProducts();
  return {
    items,
    posts,
    products,
    collections: useGroupChanges('collection'),
    shopPosts: useGroupChanges('post'),
    productChanges: useProductChanges(),
    newProducts: useCreateProducts(),
    move: useMoveInStorefront(),
  };
}

type Hook = ReturnType<typeof useShop>;

/**
 * Null and undefined stop the test with an error, so a case can't pass by acting on nothing. Other
 * empty values such as `''` or `false` get through.
 */
const found = <Value,>(value: Value | null | undefined): Value => {
  if (value === null || value === undefined) throw new Error('The seeds lack it');
  return value;
};
const collectionIn = ({ items }: Hook): ProductGroup =>
  found(items?.flatMap((item) => (item.__typename === 'CommerceCollection' ? [item] : []))[0]);
/**
 * At least two products are needed, or moving the first to the end would change nothing.
 */
const postIn = ({ posts }: Hook): ProductGroup =>
  found(posts?.find(({ storeProducts }) => (storeProducts?.length ?? 0) > 1));
const productsOf = ({ storeProducts }: ProductGroup): string[] =>
  (storeProducts ?? []).map(({ accountProductId }) => found(accountProductId));
const alone = ({ items }: Hook): string => found(items?.find((item) => item.__typename === 'CommerceStoreProduct')).id;
const notIn = ({ products }: Hook, group: ProductGroup): string =>
  found(products?.find(({ id }) => !productsOf(group).includes(id))).id;
/**
 * Takes the first product and the last index: [a, b, c] gives a and 2, as three ids leave two
 * others. An empty group gives `''` and 0.
 */
const moveLast = (group: ProductGroup) => {
  const [accountProductId = '', ...others] = productsOf(group);
  return { accountProductId, to: others.length };
};

/**
 * An edit resolves to an object whose `data` is undefined if it wasn't saved; this turns it into
 * the boolean that the other changes give.
 */
const isSaved = async (change: Promise<SavedChange<unknown>>) => (await change).data !== undefined;

/**
 * `operation` is the name by which the service controls pick the request. `run` has to resolve to
 * true if the change was saved and false if not, and it looks up its ids in the shop it is given,
 * as a test can run it twice.
 */
type Case = [change: string, operation: string, run: (shop: Hook) => Promise<unknown>];

/**
 * Each change has to alter a line of `summaryOf`; otherwise the wait for a difference from
 * `before` would time out.
 */
const cases: Case[] = [
  [
    'a new title',
    'EditCommerceCollection',
    (shop) => isSaved(shop.collections.edit(collectionIn(shop).id, { title: 'New' })),
  ],
  [
    'a hidden post',
    'EditCommerceStorefrontPost',
    (shop) => isSaved(shop.shopPosts.edit(postIn(shop).id, { active: false })),
  ],
  ['a deleted collection', 'DeleteCommerceCollection', (shop) => shop.collections.remove(collectionIn(shop).id)],
  ['a deleted post', 'DeleteCommerceStorefrontPost', (shop) => shop.shopPosts.remove(postIn(shop).id)],
  [
    'a product moved in a collection',
    'ReorderCommerceProductInCollection',
    (shop) => shop.collections.moveProduct(collectionIn(shop).id, moveLast(collectionIn(shop))),
  ],
  [
    'a product moved in a post',
    'ReorderCommerceStoreProductsInStorefrontPost',
    (shop) => shop.shopPosts.moveProduct(postIn(shop).id, moveLast(postIn(shop))),
  ],
  [
    'a product added to a collection',
    'AddCommerceStoreProductsToCollection',
    (shop) => shop.collections.addProducts([collectionIn(shop).id], [notIn(shop, collectionIn(shop))]),
  ],
  [
    'a product added to a post',
    'AddCommerceStoreProductsToStorefrontPosts',
    (shop) => shop.shopPosts.addProducts([postIn(shop).id], [notIn(shop, postIn(shop))]),
  ],
  [
    'a product taken out of a collection',
    'DeleteCommerceStoreProductFromCollection',
    (shop) => shop.collections.removeProducts(collectionIn(shop).id, productsOf(collectionIn(shop)).slice(0, 1)),
  ],
  [
    'all products taken out of a post',
    'DeleteCommerceStoreProductsFromStorefrontPost',
    (shop) => shop.shopPosts.removeProducts(postIn(shop).id, productsOf(postIn(shop))),
  ],
  [
    'a product hidden everywhere',
    'EditCommerceStoreProduct',
    (shop) => shop.productChanges.editProduct(found(productsOf(collectionIn(shop))[0]), { active: false }),
  ],
  [
    'a product taken off the storefront',
    'EditCommerceStoreProduct',
    async (shop) => (await shop.productChanges.setStandalone([alone(shop)], false)).length > 0,
  ],
  [
    'a deleted product',
    'DeleteCommerceStoreProduct',
    (shop) => shop.productChanges.deleteProduct(found(productsOf(collectionIn(shop))[0])),
  ],
  [
    'an item moved in the storefront',
    'ReorderCommerceStorefrontItem',
    (shop) => shop.move(found(shop.items?.[0]).id, 2),
  ],
];

async function openShop() {
  const rendered = await renderSignedIn(useShop);
  const { result } = rendered;
  await waitFor(() => expect(result.current.items && result.current.products).toBeTruthy());
  const shown = () => summaryOf(result.current);
  /** Queries deliver a change of the cache a moment after the change has resolved. */
  const expectShown = (expected: ReturnType<typeof shown>) => waitFor(() => expect(shown()).toEqual(expected));
  return { ...rendered, shown, expectShown };
}

test.each(cases)('%s: shows at once and for good, and is undone if refused', async (_, operation, run) => {
  const { service, toasts, result, shown, expectShown } = await openShop();
  const before = shown();

  service.controls.refuse({ operation });
  await act(async () => expect(await run(result.current)).toBe(false));
  await expectShown(before);
  expect(toasts).toMatchObject([{ type: 'error' }]);

  // With the response held back, a difference in view can come from the optimistic change alone.
  const release = service.controls.hold({ operation });
  let saving = Promise.resolve<unknown>(undefined);
  // `void` keeps the promise from `act`, which would otherwise wait for a response that isn't
  // released until later.
  await act(async () => void (saving = run(result.current)));
  await waitFor(() => expect(shown()).not.toEqual(before));
  const optimistic = shown();
  release();
  await act(async () => expect(await saving).toBe(true));
  // The final state has to equal the optimistic one, and the service has to agree, so nothing
  // jumps when the response arrives.
  await expectShown(optimistic);
  expect(await readService()).toEqual(optimistic);
});

test.each(cases)('%s: counts as saved if only the response is lost', async (_, operation, run) => {
  const { service, toasts, result, expectShown } = await openShop();
  // The change reaches the service and just its answer is missing, so reporting a failure or
  // undoing it would be wrong.
  service.controls.loseResponse({ operation });
  await act(async () => expect(await run(result.current)).toBe(true));
  await expectShown(await readService());
  expect(toasts).toEqual([]);
});

const newCollection = { title: 'Brand new', active: true, accountProductIds: [], ugcContent: [] };

test('a new collection comes first, and is no duplicate after a lost response', async () => {
  const { service, result, shown, expectShown } = await openShop();
  const operation = 'AddCommerceCollection';
  service.controls.refuse({ operation });
  // The refused creation must leave nothing behind, or the title would appear twice in the
  // comparison with the service.
  await act(async () => expect(await result.current.collections.create(newCollection)).toBeUndefined());
  service.controls.loseResponse({ operation });
  await act(async () =>
    expect(await result.current.collections.create(newCollection)).toMatchObject({ title: 'Brand new' }),
  );
  await expectShown(await readService());
  expect(shown().shown[0]).toBe('Brand new visible');
});

const mugs = ['Red mug', 'Blue mug', 'Green mug'].map((title, index) => ({
  title,
  url: `https://mugs.example/${index}`,
  active: true,
  addedStandalone: true,
}));
const titlesOf = (products: readonly { title: string | null }[]) => products.map(({ title }) => title);

test('new products come first, and those that are refused hold back no others', async () => {
  const { service, toasts, result, shown, expectShown } = await openShop();
  const operation = 'addCommerceStoreProduct';
  // The first two of three requests are refused, so one product is made, and the two failures
  // share one toast.
  service.controls.refuse({ operation, times: 2 });
  await act(async () => expect(await result.current.newProducts.createEach(mugs)).toHaveLength(1));
  expect(toasts).toHaveLength(1);

  const release = service.controls.hold({ operation });
  await act(async () => {
    const creation = result.current.newProducts.createEach(mugs.slice(0, 2));
    // Three requests from the first round and two from this one make five. Both are sent while the
    // answers are held, so neither waits for the other.
    await waitFor(() => expect(service.controls.sent({ operation })).toHaveLength(5));
    release();
    expect(titlesOf(await creation)).toEqual(['Red mug', 'Blue mug']);
  });
  await expectShown(await readService());
  // The three are compared in sorted order, because their order among themselves isn't fixed here.
  expect(shown().shown.slice(0, 3).toSorted()).toEqual(['Blue mug visible', 'Green mug visible', 'Red mug visible']);
});

test('new products are no duplicates after a lost response', async () => {
  const { service, result, expectShown } = await openShop();
  // The lost answer held the new products, yet the result still has to name all three in order.
  service.controls.loseResponse({ operation: 'addCommerceStoreProducts' });
  await act(async () =>
    expect(titlesOf(await result.current.newProducts.createTogether(mugs))).toEqual(titlesOf(mugs)),
  );
  await expectShown(await readService());
});

test('moves that build on a refused one are dropped with it', async () => {
  const { service, toasts, result, shown, expectShown } = await openShop();
  const before = shown();
  service.controls.refuse({ operation: 'ReorderCommerceStorefrontItem' });
  // Both moves start before the first is answered. The second is based on the order the first
  // produced, so once that is refused it isn't sent: one request, one toast.
  await act(async () => {
    const ids = (result.current.items ?? []).map(({ id }) => id);
    await Promise.all([result.current.move(found(ids[0]), 2), result.current.move(found(ids[1]), 1)]);
  });
  await expectShown(before);
  expect(service.controls.sent({ operation: 'ReorderCommerceStorefrontItem' })).toHaveLength(1);
  expect(toasts).toHaveLength(1);
});

test('a move after a refused switch is kept', async () => {
  const { service, toasts, result, expectShown } = await openShop();
  service.controls.refuse({ operation: 'EditCommerceStoreProduct' });
  // The two changes don't depend on each other, so undoing the refused one must keep the move: the
  // results are false and true.
  await act(async () => {
    const hide = result.current.productChanges.editProduct(alone(result.current), { active: false });
    const move = result.current.move(found(result.current.items?.[0]).id, 2);
    expect(await Promise.all([hide, move])).toEqual([false, true]);
  });
  await expectShown(await readService());
  expect(toasts).toHaveLength(1);
});

test('after a return, changes build on what the shop has become on the web', async () => {
  const { service, result, expectShown } = await openShop();
  const accountUuid = selectedAccountUuid();
  const [first, second, third] = (result.current.items ?? []).map(({ id }) => id);
  const { id, active, addedStandalone, currency, title, url } = found(result.current.products?.[0]);
  const product = { id, active, addedStandalone, currency, title, url, price: 4321 };
  const collection = { title: 'New on the web', active: true, type: 'COLLECTION', accountProductIds: [] };
  const elsewhere = { fetchPolicy: 'no-cache' } as const;
  await client.mutate({
    mutation: EditCommerceStoreProductDocument,
    variables: { input: { accountUuid, ...product } },
    ...elsewhere,
  });
  await client.mutate({
    mutation: AddCommerceCollectionDocument,
    variables: { input: { accountUuid, ...collection } },
    ...elsewhere,
  });

  // The reload is held until both changes have begun, so they start from the old list and have to
  // be fitted to the new one.
  const respond = service.controls.hold({ operation: 'GetCommerceStoreItemsForAccount' });
  await returnToApp();
  await act(async () => {
    const changes = [
      result.current.productChanges.editProduct(id, { active: !active }),
      result.current.move(found(first), 1),
    ];
    respond();
    expect(await Promise.all(changes)).toEqual([true, true]);
  });
  await expectShown(await readService());
  // The edit of `active` must not overwrite the price set elsewhere: 4321 stays.
  expect(result.current.products?.find((known) => known.id === id)).toMatchObject({ price: 4321, active: !active });
  // The new collection takes index 0. Moving the first item to 1 in the old list [first, second,
  // third] gives [second, first, third], and below the collection these take the indexes 1 to 3.
  expect(result.current.items?.slice(1, 4).map((item) => item.id)).toEqual([second, first, third]);
});

test('moves of a product that was deleted on the web are dropped, and hold back no others', async () => {
  const { service, toasts, result, expectShown } = await openShop();
  const { collections, shopPosts, move, items } = result.current;
  const [collection, post] = [collectionIn(result.current), postIn(result.current)];
  const deleted = [alone(result.current), moveLast(collection).accountProductId, moveLast(post).accountProductId];
  // The three ids can coincide, and the set avoids deleting a product twice.
  for (const id of new Set(deleted)) {
    const variables = { accountUuid: selectedAccountUuid(), id };
    await client.mutate({ mutation: DeleteCommerceStoreProductDocument, variables, fetchPolicy: 'no-cache' });
  }
  await returnToApp();
  // The ids and positions come from before the return, so three of the four moves name a deleted
  // product. These have to be dropped in silence, and the one left is the single reorder request.
  await act(() =>
    Promise.all([
      move(found(deleted[0]), 0),
      collections.moveProduct(collection.id, moveLast(collection)),
      shopPosts.moveProduct(post.id, moveLast(post)),
      move(found(items?.find(({ id }) => !deleted.includes(id))).id, 2),
    ]),
  );
  expect(service.controls.sent().filter(({ operation }) => operation.startsWith('Reorder'))).toHaveLength(1);
  expect(toasts).toEqual([]);
  await expectShown(await readService());
});
