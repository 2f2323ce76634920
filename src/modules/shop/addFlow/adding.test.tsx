/*
 * Runs the hook that commits picked products against a test service, then checks the requests in
 * order and what the user is shown. The main table combines targets, own and new products, and
 * refused operations. The products and groups come from the service's seeds, so a case speaks of
 * "own" and "new", and stepsOf turns the requests into the same words. Two further tests cover the
 * tracked events and the limits on a product's fields.
 */
import { act, waitFor } from '@testing-library/react-native';
import * as v from 'valibot';
import {
  GetCommerceStoreItemsForAccountDocument,
  GetCommerceStoreProductsForAccountDocument,
  GetCommerceTrendingProductsDocument,
} from '@/api/generated/operations';
import type { ProductFragment } from '@/api/generated/types';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { renderSignedIn } from '@test/renderSignedIn';
import { trackedEvents } from '@test/trackedEvents';
import type { Service } from '../../../../service/service';
import { sampleShopProduct } from '../cards/sampleRecords';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';
import type { AddMode } from '../shared/AddMode';
import type { ShopProduct } from '../shared/ShopProduct';
import { changeNewGroup, readNewGroup } from '../stores/NewGroupStore';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';
import { fromPicked } from './newProducts';
import { useAddPickedProducts } from './useAddPickedProducts';

/**
 * Narrows the type and stops at once with a clear message. Only null and undefined are rejected,
 * so 0 or false would pass.
 */
const found = <Value,>(value: Value | null | undefined): Value => {
  if (value === null || value === undefined) throw new Error('The seeds lack it');
  return value;
};

/** One of the creator's products that is in no group, one of the catalogue, and the ids of a collection and a post. */
async function readShop() {
  // The account's id is read once, just below, so it has to be there before the queries are built.
  await waitFor(() => expect(selectedAccountUuid()).not.toBe(''));
  const variables = { accountUuid: selectedAccountUuid() };
  const [library, shop, catalogue] = await Promise.all([
    client.query({ query: GetCommerceStoreProductsForAccountDocument, variables }),
    client.query({ query: GetCommerceStoreItemsForAccountDocument, variables }),
    client.query({ query: GetCommerceTrendingProductsDocument, variables }),
  ]);
  const { items, posts } = found(shop.data?.getCommerceStoreItemsForAccount);
  // Posts and collections come from separate lists but count alike as groups. Other shop items are
  // left out.
  const groups = [...found(posts), ...found(items).filter((item) => item.__typename === 'CommerceCollection')];
  // Compares the product's own id with the accountProductId of each grouped product.
  const isFree = ({ id }: ProductFragment) =>
    groups.every(({ storeProducts }) => storeProducts?.every(({ accountProductId }) => accountProductId !== id));
  // Takes the first product that is in no group, and throws if there is none.
  const toProduct = (products: readonly ProductFragment[] | null | undefined) =>
    mapProductFragmentToShopProduct(found(products?.find(isFree)));
  return {
    own: toProduct(library.data?.getCommerceStoreProductsForAccount?.storeProducts),
    other: toProduct(catalogue.data?.getCommerceTrendingProducts?.storeProducts),
    collection: found(items?.find((item) => item.__typename === 'CommerceCollection')).id,
    post: found(posts?.[0]).id,
  };
}

/**
 * One schema reads every kind of request that stepsOf keeps, so each field is optional. Keys it
 * doesn't name are ignored.
 */
const Body = v.object({
  input: v.object({
    addedStandalone: v.optional(v.boolean()),
    productDetails: v.optional(v.array(v.object({ addedStandalone: v.boolean() }))),
    ids: v.optional(v.array(v.string())),
    accountProductIds: v.optional(v.array(v.string())),
  }),
});

/** The requests of the commit in the order sent, in words. */
function stepsOf(service: Service, own: ShopProduct): string[] {
  // An id that isn't the own product's counts as new, so the id that the service gives a created
  // product needn't be known.
  const names = (ids: string[] = []) => ids.map((id) => (id === own.accountProductId ? 'own' : 'new')).join(', ');
  const place = (isStandalone = false) => (isStandalone ? 'on the storefront' : 'off the storefront');
  return service.controls.sent().flatMap(({ operation, body }) => {
    // Keeps names that end in the product or products, or go on with "To", such as
    // AddCommerceStoreProductsToCollection. GetCommerceStoreProductsForAccount fails the pattern,
    // so such a query yields no step.
    if (!/CommerceStoreProducts?(?:To.*)?$/i.test(operation)) return [];
    const { addedStandalone, productDetails, ids, accountProductIds } = v.parse(Body, body).input;
    // The fields tell the requests apart: ids go into a collection, accountProductIds into a post,
    // and a body with neither of these nor productDetails edits the own product.
    if (ids) return [`${names(ids)} into the collection`];
    if (accountProductIds) return [`${names(accountProductIds)} into the post`];
    if (!productDetails) return [`own ${place(addedStandalone)}`];
    // Names one place per created product, so a single new one gives "create off the storefront"
    // and an empty list just "create".
    return [['create', ...productDetails.map((details) => place(details.addedStandalone))].join(' ')];
  });
}

/**
 * Functions, because the ids of the collection and the post are known only after readShop. With
 * `satisfies` the keys stay literal, so a case can't name an unknown target.
 */
const targets = {
  'the storefront': () => ({ type: 'myShop' }),
  'the own products': () => ({ type: 'myProducts' }),
  'a collection': ({ collection }) => ({ type: 'collection', isPost: false, collectionId: collection }),
  'a post': ({ post }) => ({ type: 'collection', isPost: true, collectionId: post }),
  'a new collection': () => ({ type: 'collection', isPost: false, editorKey: 'editor' }),
} satisfies Record<string, (shop: Awaited<ReturnType<typeof readShop>>) => AddMode>;

type Case = {
  target: keyof typeof targets;
  /** "own" is one of the creator's products, "new" one of the catalogue. */
  picked: ('own' | 'new')[];
  /**
   * With this set, the cases expect no create request, and an own product enters a group without
   * being edited first.
   */
  fromMyProducts?: true;
  refused?: string[];
  /**
   * The requests expected in the order sent. A refused one is listed too, since it was still sent.
   */
  steps: string[];
  /** The products that the sheet confirms. */
  confirmed?: string[];
  /** The products that are chosen for the new collection. */
  chosen?: string[];
};

/**
 * These names are used to refuse an operation and also appear in the title of the case.
 */
const edit = 'EditCommerceStoreProduct';
const create = 'addCommerceStoreProducts';
const addToCollection = 'AddCommerceStoreProductsToCollection';

/**
 * Own products are handled before new ones, whatever the order of picking: the first case picks
 * "new, own" and still expects own first. A refusal doesn't stop the later steps, which go on with
 * the products that succeeded. With the edit refused, for example, only "new" is sent on to the
 * collection.
 */
const cases: Case[] = [
  {
    target: 'the storefront',
    picked: ['new', 'own'],
    steps: ['own on the storefront', 'create on the storefront'],
    confirmed: ['own', 'new'],
  },
  {
    target: 'the own products',
    picked: ['own', 'new'],
    steps: ['own off the storefront', 'create off the storefront'],
    confirmed: ['own', 'new'],
  },
  {
    target: 'a collection',
    picked: ['own', 'new'],
    steps: ['own off the storefront', 'create off the storefront', 'own, new into the collection'],
  },
  {
    target: 'a post',
    picked: ['own', 'new'],
    steps: ['own off the storefront', 'create off the storefront', 'own, new into the post'],
  },
  {
    target: 'a new collection',
    picked: ['own', 'new'],
    steps: ['own off the storefront', 'create off the storefront'],
    chosen: ['own', 'new'],
  },
  {
    target: 'a collection',
    picked: ['own'],
    steps: ['own off the storefront', 'create', 'own into the collection'],
  },
  {
    target: 'the storefront',
    picked: ['own'],
    fromMyProducts: true,
    steps: ['own on the storefront'],
    confirmed: ['own'],
  },
  { target: 'a collection', picked: ['own'], fromMyProducts: true, steps: ['own into the collection'] },
  { target: 'a post', picked: ['own'], fromMyProducts: true, steps: ['own into the post'] },
  { target: 'a new collection', picked: ['own'], fromMyProducts: true, steps: [], chosen: ['own'] },
  {
    target: 'the storefront',
    picked: ['own', 'new'],
    refused: [create],
    steps: ['own on the storefront', 'create on the storefront'],
    confirmed: ['own'],
  },
  {
    target: 'the storefront',
    picked: ['own', 'new'],
    refused: [edit, create],
    steps: ['own on the storefront', 'create on the storefront'],
  },
  {
    target: 'a collection',
    picked: ['own', 'new'],
    refused: [edit, addToCollection],
    steps: ['own off the storefront', 'create off the storefront', 'new into the collection'],
  },
  {
    target: 'a new collection',
    picked: ['own', 'new'],
    refused: [create],
    steps: ['own off the storefront', 'create off the storefront'],
    chosen: ['own'],
  },
  {
    target: 'the storefront',
    picked: ['own'],
    fromMyProducts: true,
    refused: [edit],
    steps: ['own on the storefront'],
  },
];

/**
 * Parts that don't apply are false and are filtered out, which gives titles such as "own from My
 * Products into the storefront with EditCommerceStoreProduct refused".
 */
const nameOf = ({ target, picked, fromMyProducts, refused = [] }: Case) =>
  [
    picked.join(' and '),
    fromMyProducts && 'from My Products',
    `into ${target}`,
    refused.length > 0 && `with ${refused.join(' and ')} refused`,
  ]
    .filter(Boolean)
    .join(' ');

test.each(cases.map((one) => [nameOf(one), one] as const))('%s', async (_, given) => {
  const { target, picked, fromMyProducts = false, refused = [], steps, confirmed = [], chosen = [] } = given;
  const { service, toasts, result } = await renderSignedIn(useAddPickedProducts);
  const shop = await act(readShop);
  const products = picked.map((name) => (name === 'own' ? shop.own : shop.other));
  // A product that is chosen already stays.
  if (chosen[0] === 'own') changeNewGroup('editor', { products: [shop.own] });
  refused.forEach((operation) => service.controls.refuse({ operation, status: 400 }));

  // Awaited inside act, so the whole commit has finished before the checks.
  await act(() => result.current({ products, addMode: targets[target](shop), fromMyProducts, url: '' }));

  const names = (shown: readonly ShopProduct[]) =>
    shown.map(({ accountProductId }) => (accountProductId === shop.own.accountProductId ? 'own' : 'new'));
  const sheet = ShopBottomSheetStore.getState().currentScreen;
  expect(stepsOf(service, shop.own)).toEqual(steps);
  // A sheet of another type, or none, counts as confirming nothing.
  expect(names(sheet?.type === 'productAdded' ? sheet.products : [])).toEqual(confirmed);
  expect(names(readNewGroup('editor').products)).toEqual(chosen);
  // There is one message per commit, however many operations were refused.
  expect(toasts).toHaveLength(refused.length > 0 ? 1 : 0);
});

test('events say which products were added, and how a URL has led to them', async () => {
  const { service, result } = await renderSignedIn(useAddPickedProducts);
  const { own, other } = await act(readShop);
  const url = 'https://mugs.example/blue';
  const products = [{ ...other, productAddType: 'SIMILAR_PRODUCTS' as const }, own];
  const add = () => result.current({ products, addMode: { type: 'myShop' }, fromMyProducts: false, url });
  // The refusal meets only the first of the two adds. That one therefore completes with 1 product,
  // and the second with 2.
  service.controls.refuse({ operation: create });
  await act(add);
  await act(add);
  const eventsOf = (name: string) =>
    trackedEvents(service).filter((event) => 'eventType' in event && event.eventType === name);
  // Events may arrive after the add has resolved. The new product's id comes from the service, so
  // any string will do.
  await waitFor(() =>
    expect(eventsOf('ShopProductAddFlowCompleted')).toMatchObject([
      { numberProductsAdded: 1, productId: [own.id], addButtonChoice: 'Product Listing' },
      { numberProductsAdded: 2, productId: [own.id, expect.any(String)] },
    ]),
  );
  const ofOwn = { inputUrl: url, accountProductId: own.id, productCreationMethod: 'CUSTOM_PRODUCT' };
  // The own product is reported by both adds, the other one only by the second, because its
  // creation was refused in the first.
  expect(eventsOf('CommerceProductFromUrlChoice')).toMatchObject([
    ofOwn,
    ofOwn,
    { productCreationMethod: 'SIMILAR_PRODUCTS', marketplaceInstanceId: other.catalogInstanceId },
  ]);
});

test('a picked product is sent within the limits of the service', () => {
  // One character over the limit, so the title must lose exactly one.
  const product = sampleShopProduct({ title: 'x'.repeat(201) });
  const details = { ...product.details, price: '9.999', currency: '' };
  // The price becomes a whole number of hundredths: 9.999 is 999.9 of them, rounded to 1000.
  expect(fromPicked({ ...product, details }, false)).toMatchObject({
    title: 'x'.repeat(200),
    price: 1000,
    currency: 'USD',
  });
});
