import type { Account } from '../../base/people.ts';
import type { World } from '../../base/world.ts';
import { pick, intBetween } from '../../story/chance.ts';
import { CATALOGUE, type CatalogueProduct } from '../catalogue/products.ts';
import type { ObjectName } from '../drawings/objects.ts';
import { drawingUrl } from '../drawings/url.ts';
import type { Collection, Post, Shop } from './model.ts';
import { productFrom } from './newProduct.ts';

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

const COLLECTIONS: [title: string, active: boolean, ...subjects: ObjectName[]][] = [
  ['My studio, start to finish', true, 'apron', 'tools', 'book', 'notebook'],
  ['Slow breakfast', true, 'mug', 'bowl', 'teapot'],
  ['Gifts I’d like to get', false, 'candle', 'vase', 'plant'],
];

const POSTS: [title: string, media: ObjectName[], ...subjects: ObjectName[]][] = [
  ['Everything on this shelf', ['vase', 'plant'], 'vase', 'plant', 'candle'],
  ['What I wear at the wheel', ['apron'], 'apron', 'bag'],
];

/** Only the potter has a shop, so that the others can try the onboarding. */
export function seedShop({ story, username }: Account, world: World): Shop {
  if (story !== 'potter') return structuredClone(EMPTY_SHOP);
  const newId = (kind: string) => `${kind}-${world.people.nextId()}`;
  const chosen = RECOMMENDED.flatMap(([subject, count]) =>
    CATALOGUE.filter((product) => product.subject === subject).slice(0, count),
  );
  const taken = chosen.map((source) => ({ source, product: productFrom(world, source, newId('product')) }));
  const idsOf = (subjects: ObjectName[]) =>
    taken.filter(({ source }) => subjects.includes(source.subject)).map(({ product }) => product.id);

  const collections = COLLECTIONS.map(([title, active, ...subjects]): Collection => ({
    kind: 'collection',
    id: newId('collection'),
    title,
    active,
    productIds: idsOf(subjects),
    views: viewsOf(title),
  }));
  const posts = POSTS.map(([title, media, ...subjects]): Post => ({
    kind: 'post',
    id: newId('post'),
    title,
    active: true,
    productIds: idsOf(subjects),
    media: media.map((subject, number) => instagramMedia(world, subject, `${username}-${subject}-${number}`)),
    views: viewsOf(title),
  }));
  const products = taken.map(({ source, product }) => ({
    ...product,
    addedStandalone: isShownAlone(source),
    views: viewsOf(source.productId),
  }));
  const alone = products.filter(({ addedStandalone }) => addedStandalone).map(({ id }) => id);
  return { products, collections, posts, order: [...collections.map(({ id }) => id), ...alone] };
}

const viewsOf = (what: string) => intBetween(40, 2400, 'views', what);

const isShownAlone = ({ productId }: CatalogueProduct) => pick([true, true, false], 'alone', productId);

function instagramMedia(world: World, subject: ObjectName, id: string) {
  const picture = drawingUrl(world, subject, id);
  return {
    id: `media-${id}`,
    contentId: id,
    provider: 'instagram',
    thumbnailSrc: picture,
    url: `https://instagram.com/p/${id}`,
    embedUrl: '',
    videoUrl: picture,
  };
}
