import { invalid } from '../../base/refusal.ts';
import { isWebAddress, judgeAddress } from '../../story/addresses.ts';
import { chance, pick, wholeBetween } from '../../story/chance.ts';
import type { ObjectName } from '../drawings/objects.ts';
import { VENDORS, type Category, type Vendor } from './vendors.ts';

/** Something that a retailer sells. Prices are in cents. */
export type CatalogueProduct = {
  instanceId: string;
  productId: string;
  title: string;
  vendor: Vendor;
  category: Category;
  shows: ObjectName;
  price: number;
  salePrice: number | null;
  commission: number;
  url: string;
  /** Days since the retailer has it. */
  age: number;
};

type Kind = [shows: ObjectName, name: string, least: number, most: number];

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

const PER_KIND = 3;

const productsOf = (vendor: Vendor): CatalogueProduct[] =>
  vendor.sells.flatMap((category) =>
    KINDS[category].flatMap((kind) =>
      Array.from({ length: PER_KIND }, (_, number) => productOf(vendor, category, kind, number)),
    ),
  );

function productOf(
  vendor: Vendor,
  category: Category,
  [shows, name, least, most]: Kind,
  number: number,
): CatalogueProduct {
  const productId = `${vendor.id}-${category}-${shows}-${number + 1}`;
  // Each of a retailer's products of one kind has a style of its own.
  const first = wholeBetween(0, STYLES.length - 1, 'style', vendor.id, shows);
  const style = STYLES[(first + number * 7) % STYLES.length] ?? 'Everyday';
  const price = wholeBetween(least, most, 'price', productId) * 100 - pick([0, 1, 5, 10], 'cents', productId);
  return {
    instanceId: `catalogue-${productId}`,
    productId,
    title: `${style} ${name}`,
    vendor,
    category,
    shows,
    price,
    salePrice: chance('sale', productId) < 0.12 ? Math.round(price * 0.8) : null,
    commission: wholeBetween(vendor.commission[0], vendor.commission[1], 'commission', productId),
    url: `https://www.${vendor.domain}/products/${style.toLowerCase()}-${name.toLowerCase().replace(/\W+/g, '-')}-${number + 1}`,
    age: wholeBetween(1, 400, 'age', productId),
  };
}

/** In an order that mixes retailers and kinds, the same every time. */
export const CATALOGUE: readonly CatalogueProduct[] = VENDORS.flatMap(productsOf).toSorted(
  (one, other) => chance('order', one.productId) - chance('order', other.productId),
);

export const productByInstance = (instanceId: string | null | undefined) =>
  CATALOGUE.find((product) => product.instanceId === instanceId);

const bareAddress = (address: string) => {
  const { hostname, pathname } = new URL(address);
  return `${hostname.replace(/^www\./, '')}${pathname.replace(/\/$/, '')}`;
};

/** The product that a retailer sells at this address. */
export const productAt = (address: string): CatalogueProduct | undefined =>
  URL.canParse(address) ? CATALOGUE.find(({ url }) => bareAddress(url) === bareAddress(address)) : undefined;

export function checkProductAddress(address: string): void {
  if (!isWebAddress(address)) throw invalid({ url: 'No web address' });
  if (judgeAddress(address) === 'unsafe') throw invalid({ url: 'This address is not safe' }, 'UNSAFE_URL');
}

/** What the moderation says of an address, in the code that a product carries. */
export const moderationCode = (address: string): string | null =>
  ({ safe: null, sensitive: 'SCW', unsafe: 'BAN' })[judgeAddress(address)];
