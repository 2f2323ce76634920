/*
 * Makes up a shop of a chosen length from catalogue products, for which the catalogue is repeated
 * as often as needed. There are as many products as storefront items, because a collection takes
 * the place of a product that isn't standalone.
 */
import type { World } from '../../base/world.ts';
import { CATALOGUE } from '../catalogue/products.ts';
import type { Collection, Shop } from './model.ts';
import { productFrom } from './newProduct.ts';

const COLLECTION_EVERY = 8;
const COLLECTION_SIZE = 4;

/** A shop with `length` items on its storefront. Every eighth is a collection of the products before it. */
export function longShop(world: World, length: number): Shop {
  const newId = (kind: string) => `${kind}-${world.people.nextId()}`;
  const sources = Array.from({ length: Math.ceil(length / CATALOGUE.length) }, () => CATALOGUE).flat();
  const products = sources.slice(0, length).map((source, index) => ({
    ...productFrom(world, source, newId('product')),
    addedStandalone: (index + 1) % COLLECTION_EVERY !== 0,
  }));
  const collections: Collection[] = [];
  const order = products.map(({ id, addedStandalone }, index) => {
    if (addedStandalone) return id;
    // The first collection comes at index 7 and holds the products at 3 to 6. The product at 7
    // stays in `products`, but not in `order`.
    const members = products.slice(index - COLLECTION_SIZE, index).map((product) => product.id);
    const title = `Favourites, part ${collections.length + 1}`;
    const collection = { id: newId('collection'), title, active: true, productIds: members, views: 0 };
    collections.push({ kind: 'collection', ...collection });
    return collection.id;
  });
  return { products, collections, posts: [], order };
}
