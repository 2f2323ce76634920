/*
 * Creates, edits, fills, reorders and deletes the collections of a shop. Handlers get the shop
 * from `ownShop`, change it in place and answer with a record built afresh by `collectionRecord`;
 * deletion and the short link answer otherwise. A collection stores product ids, not products, so
 * an edit to a product shows up in its collections. Its own id is also in `shop.order`, so
 * creation and deletion have to update both lists.
 */
import type { Area } from '../../base/area.ts';
import { byId, move, remove } from './lists.ts';
import type { Collection, Shop } from './model.ts';
import { ownShop, shortLinkTo, type Input } from './productArea.ts';
import { collectionRecord } from './records.ts';

type OfCollection = { collectionId: string };

const collectionIn = (shop: Shop, id: string): Collection => byId(shop.collections, id, 'Collection');

/** Removes duplicates, and throws if a product isn't the account's. */
export const ownProducts = (shop: Shop, ids: string[]): string[] =>
  [...new Set(ids)].map((id) => byId(shop.products, id, 'Product').id);

/** Groups of products in the shop. */
export const shopCollections: Area = {
  mutations: {
    addCommerceCollection: (
      { input }: Input<{ title?: string; active?: boolean; accountProductIds?: string[] }>,
      call,
    ) => {
      const shop = ownShop(call, input.accountUuid);
      // Looked up before anything is inserted, so that an unknown product id leaves the shop
      // unchanged.
      const productIds = ownProducts(shop, input.accountProductIds ?? []);
      const id = `collection-${call.world.people.nextId()}`;
      const collection: Collection = {
        kind: 'collection',
        id,
        title: input.title ?? '',
        active: input.active ?? true,
        productIds,
        views: 0,
      };
      shop.collections.unshift(collection);
      // The storefront is built by walking `order`, so a collection that is missing here wouldn't
      // be listed.
      shop.order.unshift(id);
      return collectionRecord(shop, collection);
    },
    editCommerceCollection: ({ input }: Input<OfCollection & { title?: string; active?: boolean }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      const collection = collectionIn(shop, input.collectionId);
      // An omitted field keeps its value, while an empty title or `false` is applied.
      Object.assign(collection, { title: input.title ?? collection.title, active: input.active ?? collection.active });
      return collectionRecord(shop, collection);
    },
    deleteCommerceCollection: ({ input: { accountUuid, collectionId } }: Input<OfCollection>, call) => {
      const shop = ownShop(call, accountUuid);
      // An unknown id throws here, before `order` is touched. The products of the collection stay
      // in the shop.
      remove(shop.collections, collectionIn(shop, collectionId));
      remove(shop.order, collectionId);
      return collectionId;
    },
    addCommerceStoreProductsToCollection: ({ input }: Input<OfCollection & { ids: string[] }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      const collection = collectionIn(shop, input.collectionId);
      // A set keeps the first occurrence, so present products hold their places and new ones go
      // last: [a, b] with [b, c] becomes [a, b, c].
      collection.productIds = [...new Set([...collection.productIds, ...ownProducts(shop, input.ids)])];
      return collectionRecord(shop, collection);
    },
    deleteCommerceStoreProductFromCollection: ({ input }: Input<OfCollection & { id: string }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      const collection = collectionIn(shop, input.collectionId);
      // Takes the product out of this collection only. An id that isn't in it changes nothing.
      remove(collection.productIds, input.id);
      return collectionRecord(shop, collection);
    },
    reorderCommerceProductInCollection: (
      { input }: Input<OfCollection & { fromIndex: number; toIndex: number }>,
      call,
    ) => {
      const shop = ownShop(call, input.accountUuid);
      const collection = collectionIn(shop, input.collectionId);
      move(collection.productIds, input.fromIndex, input.toIndex);
      return collectionRecord(shop, collection);
    },
    createCommerceCollectionShortLink: ({ input: { accountUuid, collectionId } }: Input<OfCollection>, call) => {
      // Called for its check alone: it throws before a link is made for a collection that the shop
      // doesn't have.
      collectionIn(ownShop(call, accountUuid), collectionId);
      return shortLinkTo(call, accountUuid, `shop#collection-${collectionId}`);
    },
  },
};
