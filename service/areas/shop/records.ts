/*
 * Turns the stored shop into the records that the app receives, without changing it. `itemRecords`
 * walks `shop.order` and builds a collection or product for each id, and collections and posts in
 * turn look up their products in `shop.products`. Positions are worked out from list indexes on
 * each call, so they aren't stored anywhere.
 */
import { moderationCode } from '../catalogue/products.ts';
import type { Collection, Media, Post, Shop, ShopProduct } from './model.ts';

/**
 * Clicks are derived from views: 250 views give 45 clicks.
 */
const insights = ({ views }: { views: number }) => ({ views, clicks: Math.round(views * 0.18) });

/**
 * A product as the app receives it. Within a collection or post it gets a distinct id, because the app's cache is keyed
 * by id and `position` differs per parent.
 */
function recordOf(product: ShopProduct, position: number, parent?: Collection | Post) {
  // The id is set apart because it may get a prefix below. `accountProductId` keeps the plain one,
  // by which the mutations find a product.
  const { id, ...rest } = product;
  return {
    __typename: 'CommerceStoreProduct',
    ...rest,
    id: parent ? `${parent.id}-${id}` : id,
    accountProductId: id,
    analytics: insights(product),
    brand: product.vendorDisplayName,
    commissionCurrency: product.currency,
    comoAction: moderationCode(product.url),
    position,
    type: parent ? parent.kind.toUpperCase() : 'PRODUCT',
  };
}

/**
 * An id that isn't in `order`, such as that of a product shown only in collections, gets 0 instead
 * of -1.
 */
const positionOf = ({ order }: Shop, id: string) => Math.max(0, order.indexOf(id));

export const productRecord = (shop: Shop, product: ShopProduct) => recordOf(product, positionOf(shop, product.id));

const productsIn = (shop: Shop, parent: Collection | Post) =>
  parent.productIds.flatMap((id, position) => {
    // An id without a product is dropped, and the products after it keep their index in
    // `productIds`.
    const product = shop.products.find((known) => known.id === id);
    return product ? [recordOf(product, position, parent)] : [];
  });

const mediaRecord = (media: Media, position: number) => ({ ...media, position });

export const collectionRecord = (shop: Shop, collection: Collection) => ({
  __typename: 'CommerceCollection',
  id: collection.id,
  title: collection.title,
  active: collection.active,
  position: positionOf(shop, collection.id),
  type: 'COLLECTION',
  storeProducts: productsIn(shop, collection),
  ugcContent: [],
  analytics: insights(collection),
});

export const postRecord = (shop: Shop, post: Post) => ({
  __typename: 'CommerceStorefrontPost',
  id: post.id,
  title: post.title,
  active: post.active,
  type: 'POST',
  storeProducts: productsIn(shop, post),
  ugcContent: post.media.map(mediaRecord),
  analytics: insights(post),
});

export const itemRecords = (shop: Shop) =>
  shop.order.flatMap((id): object[] => {
    const collection = shop.collections.find((known) => known.id === id);
    const product = shop.products.find((known) => known.id === id);
    if (collection) return [collectionRecord(shop, collection)];
    // An id that matches neither list is left out.
    return product ? [productRecord(shop, product)] : [];
  });
