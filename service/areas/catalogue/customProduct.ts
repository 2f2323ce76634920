/*
 * Makes up a product from nothing but its URL. The words in the path supply the title and, if one
 * of them names a known object, the picture. The id and the price are drawn with the URL as part
 * of the key, and so is the picture when no word fits.
 */
import type { World } from '../../base/world.ts';
import { chance, pick, intBetween } from '../../story/chance.ts';
import { isObjectName, OBJECTS, type ObjectName } from '../drawings/objects.ts';
import { drawingUrl } from '../drawings/url.ts';
import { moderationCode } from './products.ts';

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** The words of the last part of the path, which shops mostly name after the product. */
const wordsOf = (pathname: string): string[] =>
  (pathname.split('/').findLast((part) => /[a-z]{3}/i.test(part)) ?? '')
    .replace(/\.\w+$/, '')
    .split(/[^a-z]+/i)
    .filter(Boolean);

/**
 * Object.keys() returns plain strings; the filter narrows them to ObjectName.
 */
const objectNames = Object.keys(OBJECTS).filter(isObjectName);

function subjectFor(words: string[], url: string): ObjectName {
  // Drops one final "s", so "Mugs" matches "mug". The first matching word wins.
  const named = words.map((word) => word.toLowerCase().replace(/s$/, '')).find(isObjectName);
  return named ?? pick(['bag', ...objectNames], 'picture', url);
}

/** Makes up product details from the URL, for shops outside the catalogue. Null for a shop's home page. */
export function customProduct(world: World, url: string) {
  const { hostname, pathname } = new URL(url);
  // "/products/blue-mug.html" gives "blue" and "mug", and so the title "Blue Mug". Parts without
  // three letters in a row are passed over: "/blue-mug/42" gives the same words, and "/p/42" gives
  // none.
  const words = wordsOf(pathname);
  if (words.length === 0) return null;
  const vendor = hostname.replace(/^www\./, '');
  // The id is a fraction scaled to a 32-bit whole number and written in base 36. Prices are whole
  // hundreds: 25 becomes 2500.
  return {
    id: `custom-${Math.floor(chance('id', url) * 2 ** 32).toString(36)}`,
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
    comoAction: moderationCode(url),
    currency: 'USD',
    image: drawingUrl(world, subjectFor(words, url), url),
    position: 0,
    price: intBetween(9, 120, 'price', url) * 100,
    salePrice: null,
    priceVisible: true,
    title: words.map(capitalised).join(' '),
    type: 'PRODUCT',
    url,
    vendor,
    vendorDisplayName: vendor,
  };
}
