import type { World } from '../../base/world.ts';
import { chance, pick, wholeBetween } from '../../story/chance.ts';
import { drawingUrl } from '../drawings/address.ts';
import { isObjectName, OBJECTS, type ObjectName } from '../drawings/objects.ts';
import { moderationCode } from './products.ts';

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** The words of the last part of the path, which shops mostly name after the product. */
const wordsOf = (pathname: string): string[] =>
  (pathname.split('/').findLast((part) => /[a-z]{3}/i.test(part)) ?? '')
    .replace(/\.\w+$/, '')
    .split(/[^a-z]+/i)
    .filter(Boolean);

const things = Object.keys(OBJECTS).filter(isObjectName);

function pictured(words: string[], address: string): ObjectName {
  const named = words.map((word) => word.toLowerCase().replace(/s$/, '')).find(isObjectName);
  return named ?? pick(['bag', ...things], 'picture', address);
}

/** The product as its page tells it, for a shop that isn't in the catalogue. A shop's front page sells nothing. */
export function customProduct(world: World, address: string) {
  const { hostname, pathname } = new URL(address);
  const words = wordsOf(pathname);
  if (words.length === 0) return null;
  const vendor = hostname.replace(/^www\./, '');
  return {
    id: `custom-${Math.floor(chance('id', address) * 2 ** 32).toString(36)}`,
    accountProductId: null,
    active: true,
    addedStandalone: false,
    analytics: { views: 0, clicks: 0 },
    brand: null,
    catalogInstanceId: null,
    catalogProductId: null,
    commissionAmount: null,
    commissionCurrency: 'USD',
    commissionEarned: null,
    commissionType: 'NONE',
    comoAction: moderationCode(address),
    currency: 'USD',
    image: drawingUrl(world, pictured(words, address), address),
    position: 0,
    price: wholeBetween(9, 120, 'price', address) * 100,
    salePrice: null,
    priceVisible: true,
    title: words.map(capitalised).join(' '),
    type: 'PRODUCT',
    url: address,
    vendor,
    vendorDisplayName: vendor,
  };
}
