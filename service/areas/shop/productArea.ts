import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { addShortLink, shortLinkLeadingTo } from '../shortLinks/directory.ts';
import { byId, move, remove } from './lists.ts';
import type { Shop, ShopProduct } from './model.ts';
import { changeProduct, createProduct, type ProductDetails } from './newProduct.ts';
import { itemRecords, postRecord, productRecord } from './records.ts';
import { shopOf } from './shop.ts';

export type Input<Fields> = { input: { accountUuid: string } & Fields };

export const ownShop = (call: Call, accountUuid: string): Shop => shopOf(call, call.ownAccount(accountUuid));

/** The short address of something on the account's shop page: the same one whenever it is asked for. */
export function shortLinkTo(call: Call, accountUuid: string, within: string) {
  const account = call.ownAccount(accountUuid);
  const address = `${call.world.origin}/site/${account.username}/${within}`;
  const { uuid, path } = shortLinkLeadingTo(call.world, account, address) ?? addShortLink(call.world, account, address);
  return { linkUuid: uuid, shortId: path };
}

/** A standalone product has a place among the shop's items, any other has none. */
function place({ order }: Shop, { id, addedStandalone }: ShopProduct): void {
  if (!addedStandalone) remove(order, id);
  else if (!order.includes(id)) order.unshift(id);
}

/** New products stand first, in the order given: all of them or, when one can't be taken, none. */
function add(call: Call, shop: Shop, details: ProductDetails[]) {
  const products = details.map((given) => createProduct(call.world, given));
  shop.products.unshift(...products);
  for (const product of products.toReversed()) place(shop, product);
  return products.map((product, position) => productRecord(product, position));
}

/** The shop's front, and the creator's products. */
export const shopProducts: Area = {
  queries: {
    getCommerceStoreItemsForAccount: ({ accountUuid }: { accountUuid: string }, call) => {
      const shop = ownShop(call, accountUuid);
      return { posts: shop.posts.map((post) => postRecord(shop, post)), items: itemRecords(shop) };
    },
    getCommerceStoreProductsForAccount: ({ accountUuid }: { accountUuid: string }, call) => ({
      storeProducts: ownShop(call, accountUuid).products.map((product, position) => productRecord(product, position)),
    }),
  },
  mutations: {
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
      place(shop, product);
      return productRecord(product, shop.products.indexOf(product));
    },
    deleteCommerceStoreProduct: ({ accountUuid, id }: { accountUuid: string; id: string }, call) => {
      const shop = ownShop(call, accountUuid);
      remove(shop.products, byId(shop.products, id, 'Product'));
      remove(shop.order, id);
      for (const { productIds } of [...shop.collections, ...shop.posts]) remove(productIds, id);
      return id;
    },
    createCommerceStoreProductShortLink: (
      { input: { accountUuid, productId } }: Input<{ productId: string }>,
      call,
    ) => {
      byId(ownShop(call, accountUuid).products, productId, 'Product');
      return shortLinkTo(call, accountUuid, `shop?product=${productId}`);
    },
    reorderCommerceStorefrontItem: ({ input }: Input<{ fromIndex: number; toIndex: number }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      move(shop.order, input.fromIndex, input.toIndex);
      return { items: itemRecords(shop) };
    },
  },
};
