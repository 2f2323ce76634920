/*
 * Serves the storefront and the products of a shop, and holds the account lookup and short links
 * that collections and posts use too. Handlers get the shop from `ownShop`, change its lists in
 * place and return new records. A product's `addedStandalone` decides whether its id is in
 * `shop.order`, and `syncOrder` has to run after each change that may affect this. Collections and
 * posts refer to products by id, so deletion has to clear those references as well.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { addShortLink, shortLinkByDestination } from '../shortLinks/directory.ts';
import { byId, move, remove } from './lists.ts';
import type { Shop, ShopProduct } from './model.ts';
import { changeProduct, createProduct, type ProductDetails } from './newProduct.ts';
import { itemRecords, postRecord, productRecord } from './records.ts';
import { shopOf } from './shop.ts';

export type Input<Fields> = { input: { accountUuid: string } & Fields };

export const ownShop = (call: Call, accountUuid: string): Shop => shopOf(call, call.ownAccount(accountUuid));

/** Returns the short link to a location on the account's shop page, creating it on first use. */
export function shortLinkTo(call: Call, accountUuid: string, within: string) {
  const account = call.ownAccount(accountUuid);
  // The full URL is the key of the lookup, so the same `within` must be spelled the same way each
  // time. Another username gives another URL, and so another link.
  const url = `${call.world.origin}/site/${account.username}/${within}`;
  const { uuid, path } = shortLinkByDestination(call.world, account, url) ?? addShortLink(call.world, account, url);
  return { linkUuid: uuid, shortId: path };
}

/** Keeps a product in `order` only while it is standalone. */
function syncOrder({ order }: Shop, { id, addedStandalone }: ShopProduct): void {
  // Safe to repeat: a standalone product that is already listed keeps its place, so an edit to its
  // title doesn't move it. One that becomes standalone goes to the top.
  if (!addedStandalone) remove(order, id);
  else if (!order.includes(id)) order.unshift(id);
}

/** Adds the products at the top in the given order. If one is invalid, none is added. */
function add(call: Call, shop: Shop, details: ProductDetails[]) {
  // All products are created before the shop is touched, because any of them may throw.
  const products = details.map((given) => createProduct(call.world, given));
  shop.products.unshift(...products);
  // Each one is put on top of the last, so they go in backwards: for [a, b], first b and then a,
  // which leaves a above b.
  for (const product of products.toReversed()) syncOrder(shop, product);
  return products.map((product) => productRecord(shop, product));
}

/** The storefront and the creator's products. */
export const shopProducts: Area = {
  queries: {
    getCommerceStoreItemsForAccount: ({ accountUuid }: { accountUuid: string }, call) => {
      const shop = ownShop(call, accountUuid);
      return { posts: shop.posts.map((post) => postRecord(shop, post)), items: itemRecords(shop) };
    },
    getCommerceStoreProductsForAccount: ({ accountUuid }: { accountUuid: string }, call) => {
      const shop = ownShop(call, accountUuid);
      return { storeProducts: shop.products.map((product) => productRecord(shop, product)) };
    },
  },
  mutations: {
    // A batch of one, from which the single record is taken.
    addCommerceStoreProduct: ({ input: { accountUuid, ...details } }: Input<ProductDetails>, call) =>
      add(call, ownShop(call, accountUuid), [details])[0],
    addCommerceStoreProducts: (
      { input: { accountUuid, productDetails } }: Input<{ productDetails: ProductDetails[] }>,
      call,
    ) => add(call, ownShop(call, accountUuid), productDetails),
    editCommerceStoreProduct: (
      { input: { accountUuid, id, ...details } }: Input<ProductDetails & { id: string }>,
      call,
    ) => {
      const shop = ownShop(call, accountUuid);
      const product = changeProduct(byId(shop.products, id, 'Product'), details);
      // Has to follow the change, as it reads the new `addedStandalone`.
      syncOrder(shop, product);
      return productRecord(shop, product);
    },
    deleteCommerceStoreProduct: ({ accountUuid, id }: { accountUuid: string; id: string }, call) => {
      const shop = ownShop(call, accountUuid);
      remove(shop.products, byId(shop.products, id, 'Product'));
      remove(shop.order, id);
      // An id left behind would be skipped in the records, but would still take up a position and
      // shift the indexes for reordering.
      for (const { productIds } of [...shop.collections, ...shop.posts]) remove(productIds, id);
      return id;
    },
    createCommerceStoreProductShortLink: (
      { input: { accountUuid, productId } }: Input<{ productId: string }>,
      call,
    ) => {
      // Throws if the shop doesn't have the product, before a link is made.
      byId(ownShop(call, accountUuid).products, productId, 'Product');
      return shortLinkTo(call, accountUuid, `shop?product=${productId}`);
    },
    reorderCommerceStorefrontItem: ({ input }: Input<{ fromIndex: number; toIndex: number }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      // The indexes count collections and standalone products together, as `itemRecords` lists
      // them.
      move(shop.order, input.fromIndex, input.toIndex);
      return { items: itemRecords(shop) };
    },
  },
};
