/*
 * Builds one film of three clips, with times from 0 to 1, 1 to 2 and 2 to 3. Products land in a
 * grid on a shop page, shrink into two collections, and then either move beside a post or fade
 * away. Each product's index and collection choose its places and its times. Movements finish
 * within their clip, because playback stops at the clip's end and the next one continues from that
 * picture.
 */
import { G, Path, Rect } from 'react-native-svg';
import { Bird } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { line, type Drawing } from '../../shared/illustrations/drawing';
import { Heart, Post, ShopPage } from '../../shared/illustrations/parts';
import { ProductTile, type ProductName } from '../../shared/illustrations/products';
import { popUp, poses, type Film } from './film';

/**
 * No pose follows 0.12, so the page stays in view for the rest of the film.
 */
const page: Film[number] = {
  width: 208,
  height: 340,
  draw: () => (
    <G transform="translate(-100 -160)">
      <ShopPage />
    </G>
  ),
  moves: poses({ x: 200, y: 214, size: 0.9, opacity: 0 }, { at: 0.12, size: 1, opacity: 1 }),
};

/**
 * The pose at 2.04 changes nothing but holds the collection in view past the second clip's end.
 * Without it, the fading would begin as soon as the collection has appeared.
 */
const collectionOf = (y: number, at: number): Film[number] => ({
  width: 176,
  height: 112,
  draw: () => (
    <G>
      <Rect x={-88} y={-56} width={176} height={112} rx={14} fill={Colors.LightPurple} fillOpacity={0.5} />
      <Path d="M-72 24h76M-72 40h44" stroke={Colors.Purple} strokeWidth={8} {...line} />
    </G>
  ),
  moves: poses(
    { x: 200, y, size: 0.8, opacity: 0 },
    { at },
    { at: at + 0.18, size: 1, opacity: 1 },
    { at: 2.04 },
    { at: 2.2, size: 0.8, opacity: 0 },
  ),
});

const tile = 76;
/**
 * Products fill the grid row by row: headphones, at index 3, take column 1 and row 1, which is
 * 243, 232.
 */
const columns = [157, 243];
const rows = [146, 232, 318];
const collections = [150, 274];

/** Each product has its place on the page, and then in one of two collections. */
const products: { name: ProductName; collection: number; tag?: { x: number; y: number; turn: number } }[] = [
  { name: 'sneaker', collection: 0 },
  { name: 'plant', collection: 1 },
  { name: 'mug', collection: 1 },
  { name: 'headphones', collection: 0, tag: { x: 86, y: 150, turn: -7 } },
  { name: 'handbag', collection: 0, tag: { x: 282, y: 300, turn: 6 } },
  { name: 'bottle', collection: 1 },
];

const productTiles = products.map(({ name, collection, tag }, index): Film[number] => {
  // Counts the earlier products of the same collection. The handbag comes after the sneaker and
  // the headphones, so its place is 2 and its x is 147 + 2 * 53 = 253.
  const placeInCollection = products.slice(0, index).filter((other) => other.collection === collection).length;
  // The last product, at index 5, arrives from 0.69 and rests at 0.95; it is sorted from 1.41 to
  // 1.71. A larger step between products could push it past the end of a clip.
  const arrival = 0.14 + index * 0.11;
  const sorting = 1.06 + index * 0.07;
  const leaving = 2.05 + index * 0.02;
  return {
    width: tile,
    height: tile,
    draw: (palette) => <ProductTile {...palette} name={name} x={0} y={0} size={tile} />,
    moves: poses(
      { x: index % 2 ? 300 : 76, y: 28 + index * 14, size: 0.3, turn: index % 2 ? 30 : -30, opacity: 0 },
      { at: arrival },
      { at: arrival + 0.05, opacity: 1 },
      { at: arrival + 0.2, x: columns[index % 2], y: rows[Math.floor(index / 2)], size: 1.1, turn: 0 },
      { at: arrival + 0.26, size: 1 },
      { at: sorting },
      { at: sorting + 0.3, x: 147 + placeInCollection * 53, y: collections[collection], size: 0.64 },
      { at: leaving },
      ...(tag ? [{ at: leaving + 0.45, ...tag, size: 0.84 }] : [{ at: leaving + 0.15, size: 0.3, opacity: 0 }]),
    ),
  };
});

const post: Film[number] = {
  width: 144,
  height: 230,
  draw: (palette) => (
    <G transform="scale(1.2) translate(-60 -96)">
      <Post {...palette} />
    </G>
  ),
  moves: poses(
    { x: 200, y: 300, size: 0.5, opacity: 0 },
    { at: 2.15 },
    { at: 2.25, opacity: 1 },
    { at: 2.45, y: 236, size: 1.06 },
    { at: 2.52, size: 1 },
  ),
};

/** Lead from the things in the post to their products. */
const tags: Film[number] = {
  width: 200,
  height: 160,
  draw: ({ ink }) => <Path d="M20-16-98-74M66 6 98 76" stroke={ink} strokeWidth={3} strokeDasharray="1 7" {...line} />,
  moves: poses({ x: 184, y: 234, opacity: 0 }, { at: 2.55 }, { at: 2.7, opacity: 1 }),
};

const heartAt = (x: number, y: number, size: number, at: number): Film[number] => ({
  width: size * 1.2,
  height: size * 1.2,
  draw: () => <Heart x={0} y={0} size={size} />,
  moves: popUp(x, y, at),
});

const standing: Drawing = (palette) => (
  <G transform="scale(0.82) translate(-85 -82)">
    <Bird {...palette} />
  </G>
);

/**
 * The first pose holds the bird still until `at`; the next two lift it from 339 to 318 and put it
 * down again. A hop takes 0.14, so the times listed for the bird must lie further apart than that
 * to keep the stops ascending.
 */
const hop = (at: number) => [{ at }, { at: at + 0.07, y: 318, turn: -6 }, { at: at + 0.14, y: 339, turn: 0 }];

const bird: Film[number] = {
  width: 116,
  height: 98,
  draw: standing,
  moves: poses({ x: 60, y: 339 }, ...[0.16, 0.4, 0.64, 1.1, 1.34, 2.2, 2.75].flatMap(hop)),
};

/** Products come to a shop, are put into collections, and then into a post. */
export const tour: Film = [
  page,
  collectionOf(169, 1.1),
  collectionOf(293, 1.2),
  post,
  tags,
  ...productTiles,
  heartAt(276, 116, 42, 2.66),
  heartAt(92, 232, 26, 2.74),
  bird,
];
