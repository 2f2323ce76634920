/*
 * Builds the shop that an account starts with. Catalogue products are chosen first, since
 * collections and posts refer to their ids; then the rare products are added and the storefront
 * order is put together. Each chosen product is kept beside its catalogue entry, because the
 * grouping needs the subject, which a shop product doesn't have. The product copies made along the
 * way keep their ids, so the references stay valid.
 */
import type { Account } from '../../base/people.ts';
import type { World } from '../../base/world.ts';
import { pick, intBetween } from '../../story/chance.ts';
import type { CatalogueProduct } from '../catalogue/model.ts';
import { CATALOGUE } from '../catalogue/products.ts';
import type { ObjectName } from '../drawings/objects.ts';
import { drawingUrl } from '../drawings/url.ts';
import { newestInstagramPost } from '../integrations/socialMedia.ts';
import type { Collection, Media, Post, Shop, ShopProduct } from './model.ts';
import { blankProduct, productFrom } from './newProduct.ts';
import { RARE_PRODUCTS } from './rareProducts.ts';

/**
 * Cloned for each account, as the mutations change these arrays in place and accounts would
 * otherwise share them.
 */
const EMPTY_SHOP: Shop = { products: [], collections: [], posts: [], order: [] };

/** The potter's products: how many of each kind to take from the catalogue. */
const RECOMMENDED: [ObjectName, number][] = [
  ['apron', 1],
  ['tools', 2],
  ['book', 1],
  ['mug', 2],
  ['bowl', 1],
  ['vase', 2],
  ['teapot', 1],
  ['candle', 1],
  ['lamp', 1],
  ['plant', 1],
  ['notebook', 1],
  ['bag', 1],
];

/**
 * A subject brings in all chosen products of its kind, so "Slow breakfast" can hold two mugs, a
 * bowl and a teapot.
 */
const COLLECTIONS: [title: string, active: boolean, ...subjects: ObjectName[]][] = [
  ['My studio, start to finish', true, 'apron', 'tools', 'book', 'notebook'],
  ['Slow breakfast', true, 'mug', 'bowl', 'teapot'],
  ['Gifts I’d like to get', false, 'candle', 'vase', 'plant'],
];

/** One has no title yet, and one no products. They come last on the storefront. */
const UNFINISHED_COLLECTIONS: typeof COLLECTIONS = [
  ['', true, 'book', 'bag'],
  ['For the spring market', false],
];

/**
 * The media subjects are separate from the product subjects, so a post can show products without
 * having media.
 */
const POSTS: [title: string, media: ObjectName[], ...subjects: ObjectName[]][] = [
  ['Everything on this shelf', ['vase', 'plant'], 'vase', 'plant', 'candle'],
  ['What I wear at the wheel', ['apron'], 'apron', 'bag'],
  ['My evening corner', [], 'lamp', 'candle'],
];

/** Only the potter has a shop, so that the others can try the onboarding. */
export function seedShop(account: Account, world: World): Shop {
  if (account.story !== 'potter') return structuredClone(EMPTY_SHOP);
  const newId = (kind: string) => `${kind}-${world.people.nextId()}`;
  // Follows the order of `RECOMMENDED`. If the catalogue has fewer of a kind than asked for, the
  // shop gets fewer.
  const chosen = RECOMMENDED.flatMap(([subject, count]) =>
    CATALOGUE.filter((product) => product.subject === subject).slice(0, count),
  );
  const taken = chosen.map((source) => ({ source, product: productFrom(world, source, newId('product')) }));
  // The ids come in the order of `taken`, not of `subjects`: for candle, vase and plant, the vases
  // come first.
  const idsOf = (subjects: ObjectName[]) =>
    taken
      .filter(({ source }) => subjects.some((subject) => subject === source.subject))
      .map(({ product }) => product.id);

  const collectionsFrom = (seeds: typeof COLLECTIONS) =>
    seeds.map(([title, active, ...subjects]): Collection => ({
      kind: 'collection',
      id: newId('collection'),
      title,
      active,
      productIds: idsOf(subjects),
      views: viewsOf(title),
    }));
  const collections = collectionsFrom(COLLECTIONS);
  // Made separately so that these can be placed after the standalone products in `order`.
  const unfinished = collectionsFrom(UNFINISHED_COLLECTIONS);
  const posts = POSTS.map(([title, media, ...subjects]): Post => ({
    kind: 'post',
    id: newId('post'),
    title,
    active: true,
    productIds: idsOf(subjects),
    media: media.flatMap((subject) => instagramMedia({ account, world }, subject)),
    views: viewsOf(title),
  }));
  const products = taken.map(({ source, product }) =>
    withHistory({ ...product, addedStandalone: isShownAlone(source) }),
  );
  // `details` has to come after the blank product to override it. None of the entries sets
  // `addedStandalone`, so all keep the blank's `true` and belong in `order`.
  const rare = RARE_PRODUCTS.map(([subject, details]) =>
    withHistory({
      ...blankProduct(newId('product')),
      ...details,
      image: subject ? drawingUrl(world, subject, details.title) : '',
    }),
  );
  // The others stay in `products` but out of `order`, the same rule that `syncOrder` keeps later.
  const alone = products.filter(({ addedStandalone }) => addedStandalone);
  return {
    products: [...products, ...rare],
    collections: [...collections, ...unfinished],
    posts,
    order: [...collections, ...alone, ...unfinished, ...rare].map(({ id }) => id),
  };
}

const viewsOf = (what: string) => intBetween(40, 2400, 'views', what);

/** Adds views, and the earnings of up to six sales. */
function withHistory(product: ShopProduct): ShopProduct {
  const { title, price, commissionAmount, commissionType } = product;
  // A percentage is taken of the price, and any other type counts as an amount per sale. At 3
  // percent, a price of 2699 earns 80.97 per sale.
  const perSale = commissionType === 'PERCENT' ? (price * (commissionAmount ?? 0)) / 100 : (commissionAmount ?? 0);
  // Rounded only after multiplying, so fractions add up: four sales at 80.97 make 323.88, stored
  // as 324.
  const earned = Math.round(perSale * intBetween(0, 6, 'sales', title));
  // Earnings of 0, from no sales or no commission, are stored as null.
  return { ...product, commissionEarned: earned || null, views: viewsOf(title) };
}

const isShownAlone = ({ productId }: CatalogueProduct) => pick([true, true, false], 'alone', productId);

/** The newest post of a connected account that shows `subject`, as the app's media picker adds it. */
function instagramMedia(of: { account: Account; world: World }, subject: ObjectName): Media[] {
  const post = newestInstagramPost(of, subject);
  // With an empty list, `flatMap` in `seedShop` leaves the subject out, and the post is still
  // made.
  if (!post) return [];
  const { id, permalink, thumbnailUrl, mediaUrl } = post;
  const content = { contentId: id, provider: 'instagram', thumbnailSrc: thumbnailUrl, url: permalink };
  // The id is derived from the Instagram post, whereas `mediaFrom` numbers the media that are
  // added later.
  return [{ id: `media-${id}`, ...content, embedUrl: '', videoUrl: mediaUrl }];
}
