/*
 * Builds the whole catalogue once, when the module loads, and answers lookups and address checks
 * on it. Each retailer's categories are expanded into kinds, and each kind into a few products
 * whose details are drawn with their own ids as keys. The result is shuffled and the hand-written
 * rare products are appended. Lookups scan this one array by instance id or by normalised URL,
 * while the moderation functions work on an address alone.
 */
import { invalid } from '../../base/refusal.ts';
import { chance, pick, intBetween } from '../../story/chance.ts';
import { isWebUrl, moderateUrl, parseUrl } from '../../story/urls.ts';
import type { ObjectName } from '../drawings/objects.ts';
import type { CatalogueProduct } from './model.ts';
import { RARE_PRODUCTS } from './rareProducts.ts';
import { VENDORS, type Category, type Vendor } from './vendors.ts';

/**
 * The bounds are in whole dollars; productOf turns them into cents.
 */
type Kind = [subject: ObjectName, name: string, min: number, max: number];

/**
 * A subject may occur in two categories, such as 'bowl' and 'lamp', so it doesn't identify a kind
 * without its category.
 */
const KINDS: Record<Category, readonly Kind[]> = {
  ceramics: [
    ['mug', 'Mug', 14, 42],
    ['bowl', 'Bowl', 16, 58],
    ['vase', 'Vase', 24, 120],
    ['plate', 'Plate', 12, 48],
    ['teapot', 'Teapot', 48, 140],
  ],
  studio: [
    ['tools', 'Trimming Tools', 12, 64],
    ['apron', 'Canvas Apron', 28, 74],
    ['book', 'Glaze Handbook', 18, 46],
  ],
  home: [
    ['candle', 'Candle', 9, 38],
    ['lamp', 'Table Lamp', 44, 190],
    ['plant', 'Planter', 18, 66],
  ],
  kitchen: [
    ['pan', 'Frying Pan', 32, 160],
    ['bottle', 'Oil Bottle', 12, 34],
    ['bowl', 'Mixing Bowl', 18, 52],
  ],
  music: [
    ['headphones', 'Headphones', 59, 349],
    ['guitar', 'Travel Guitar', 180, 640],
    ['vinyl', 'Record', 19, 38],
  ],
  wear: [
    ['shirt', 'T-Shirt', 18, 49],
    ['bag', 'Tote Bag', 14, 68],
  ],
  desk: [
    ['notebook', 'Notebook', 8, 32],
    ['camera', 'Instant Camera', 79, 220],
    ['lamp', 'Desk Lamp', 36, 140],
  ],
};

/**
 * Single words, because productOf puts them into URLs with no more than a change to lower case.
 * The length matters to its step of 7.
 */
const STYLES = [
  'Speckled',
  'Everyday',
  'Harbour',
  'Midnight',
  'Sunday',
  'Field',
  'Quiet',
  'Amber',
  'Little',
  'Studio',
  'Pebble',
  'Linen',
  'Rye',
  'Copper',
  'Orchard',
  'Salt',
  'Cinder',
  'Willow',
  'Bright',
  'Long',
];

/**
 * More than 20 would repeat style names within a kind.
 */
const PER_KIND = 3;

/**
 * A vendor with an empty `sells` gets no products here.
 */
const productsOf = (vendor: Vendor): CatalogueProduct[] =>
  vendor.sells.flatMap((category) =>
    KINDS[category].flatMap((kind) =>
      Array.from({ length: PER_KIND }, (_, number) => productOf(vendor, category, kind, number)),
    ),
  );

/**
 * The keys passed to the random helpers name the purpose first, such as 'price' or 'age', so that
 * one product's values are drawn separately.
 */
function productOf(
  vendor: Vendor,
  category: Category,
  [subject, name, min, max]: Kind,
  number: number,
): CatalogueProduct {
  // The category is part of the id, so a retailer's ceramic bowls and mixing bowls stay apart.
  // This id also keys the draws below: changing its form changes prices, sales and order.
  const productId = `${vendor.id}-${category}-${subject}-${number + 1}`;
  // A retailer's products of one kind get different style names.
  const first = intBetween(0, STYLES.length - 1, 'style', vendor.id, subject);
  // 7 and 20 share no factor, so the steps don't repeat a style before all 20 are used. From 15
  // the indexes are 15, 2 and 9: Salt, Harbour, Studio.
  const style = STYLES[(first + number * 7) % STYLES.length] ?? 'Everyday';
  // Taking off a few cents gives shop-like prices: 24 dollars less 5 cents is 2395, and a sale at
  // 80% makes that 1916.
  const price = intBetween(min, max, 'price', productId) * 100 - pick([0, 1, 5, 10], 'cents', productId);
  return {
    instanceId: `catalogue-${productId}`,
    productId,
    title: `${style} ${name}`,
    vendor,
    category,
    subject,
    currency: 'USD',
    price,
    salePrice: chance('sale', productId) < 0.12 ? Math.round(price * 0.8) : null,
    commissionType: 'PERCENT',
    commission: intBetween(vendor.commission[0], vendor.commission[1], 'commission', productId),
    url: `https://www.${vendor.domain}/products/${style.toLowerCase()}-${name.toLowerCase().replace(/\W+/g, '-')}-${number + 1}`,
    age: intBetween(1, 400, 'age', productId),
  };
}

/** Shuffled deterministically, to mix retailers and kinds. The rare products come last. */
export const CATALOGUE: readonly CatalogueProduct[] = [
  ...VENDORS.flatMap(productsOf).toSorted(
    (one, other) => chance('order', one.productId) - chance('order', other.productId),
  ),
  ...RARE_PRODUCTS,
];

/**
 * Null and undefined match nothing, since every product has an instance id.
 */
export const productByInstance = (instanceId: string | null | undefined) =>
  CATALOGUE.find((product) => product.instanceId === instanceId);

/**
 * Reduces a URL to host and path for comparison. It throws on text that isn't a URL, so callers
 * check first.
 */
const normaliseUrl = (url: string) => {
  const { hostname, pathname } = new URL(url);
  return `${hostname.replace(/^www\./, '')}${pathname.replace(/\/$/, '')}`;
};

/**
 * The canParse test comes first because normaliseUrl would throw on a half-typed address.
 */
export const productAt = (url: string): CatalogueProduct | undefined =>
  URL.canParse(url) ? CATALOGUE.find((product) => normaliseUrl(product.url) === normaliseUrl(url)) : undefined;

/**
 * Returns nothing and throws on refusal. A 'sensitive' address passes here; it only gets a warning
 * from moderationCode.
 */
export function checkProductUrl(url: string): void {
  if (!isWebUrl(url)) throw invalid({ url: 'No web address' });
  if (moderateUrl(url) === 'unsafe') throw invalid({ url: 'This address is not safe' }, 'UNSAFE_URL');
}

/** The moderation verdict for a URL, as a product's `comoAction` code: "WALL" is a stricter warning than "SCW". */
export function moderationCode(url: string): string | null {
  // Only matters for a 'sensitive' verdict. An address that can't be parsed falls to "SCW".
  const warning = parseUrl(url)?.hostname === 'wall.sensitive.example' ? 'WALL' : 'SCW';
  return { safe: null, sensitive: warning, unsafe: 'BAN' }[moderateUrl(url)];
}
