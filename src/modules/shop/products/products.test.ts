/*
 * Checks the pure functions behind the shop's products: mapping between service records and the
 * products that screens hold, naming a vendor, and writing prices and commissions as text. Each
 * test calls them directly, without rendering or a service. The tables mostly pair ordinary values
 * with empty, null or unknown ones, since those decide which default applies.
 */
import { CommissionType } from '@/api/generated/enumerations';
import type { ProductFragment } from '@/api/generated/types';
import { commissionDisplay, convertPriceFromDollarsToCents, formatStoredPrice } from './productMoney';
import { mapProductFragmentToShopProduct, mapShopProductToProductFragment } from './shopProduct';
import { getVendor } from './vendorName';

/**
 * Gaps come as null, as an empty string or as 0. The mapping has to treat these alike where a
 * value is missing: a sale price of 0 becomes null, and an empty currency becomes USD.
 */
const record: ProductFragment = {
  __typename: 'CommerceStoreProduct',
  id: 'copy',
  accountProductId: 'mug',
  active: true,
  addedStandalone: true,
  analytics: null,
  brand: 'Brand',
  catalogInstanceId: '',
  catalogProductId: null,
  commissionAmount: 0,
  commissionCurrency: null,
  commissionEarned: null,
  commissionType: null,
  comoAction: null,
  currency: '',
  image: null,
  position: 3,
  price: 1999,
  priceVisible: false,
  salePrice: 0,
  title: 'Mug',
  type: 'COLLECTION',
  url: 'https://www2.mugs.example/blue',
  vendor: 'mugs-4',
  vendorDisplayName: null,
};

test('a record with gaps becomes a product with defaults, and a record again', () => {
  const product = mapProductFragmentToShopProduct(record);
  // The product keeps neither `type` nor `priceVisible`. On the way back the type therefore comes
  // from the second argument, and the price is marked visible although this record had it hidden.
  expect(product).toEqual({
    id: 'copy',
    accountProductId: 'mug',
    catalogInstanceId: null,
    catalogProductId: null,
    analytics: { clicks: 0, views: 0 },
    details: {
      title: 'Mug',
      image: '',
      url: 'https://www2.mugs.example/blue',
      addedStandalone: true,
      price: '19.99',
      salePrice: null,
      currency: 'USD',
      active: true,
      vendor: 'mugs-4',
      commissionType: null,
      commissionAmount: null,
      commissionCurrency: '',
      commissionEarned: null,
      validUrl: undefined,
    },
  });
  // 1998.9999999999998 without rounding.
  expect(mapShopProductToProductFragment(product, 'PRODUCT')).toMatchObject({
    price: 1999,
    priceVisible: true,
    type: 'PRODUCT',
  });
});

// Only some actions flag the URL. "WALL" is an action too, but leaves `validUrl` undefined, just
// as no action does.
test.each([
  ['BAN', 'unsafe'],
  ['SCW', 'sensitive'],
  ['WALL', undefined],
])('moderation by %s makes the URL %s', (comoAction, validUrl) => {
  expect(mapProductFragmentToShopProduct({ ...record, comoAction }).details.validUrl).toBe(validUrl);
});

// A given name wins. Otherwise the name comes from the URL's host, so "www2.mugs.example" gives
// "Mugs". Without a scheme the text yields no host, and the result is empty.
test.each([
  ['Blue Mugs', 'https://mugs.example', 'Blue Mugs'],
  ['', 'https://www2.mugs.example/blue', 'Mugs'],
  [null, 'mugs.example', ''],
  [null, null, ''],
])('the vendor "%s" at %s is shown as "%s"', (name, url, shown) => {
  expect(getVendor(name, url)).toBe(shown);
});

// Dollars are stored in hundredths, so 1250 is $12.50, while 1200 yen or won are stored whole.
// "XXX" has no known symbol and is written as dollars.
test.each([
  [1250, 'USD', '$12.50'],
  [1200, 'CAD', '$12.00'],
  [1200, 'JPY', '¥1,200'],
  [1200, 'KRW', '₩1,200'],
  [1250, 'XXX', '$12.50'],
])('%s of %s is %s', (amount, currency, text) => {
  expect(formatStoredPrice(amount, currency)).toBe(text);
});

test('a typed price is stored in whole cents', () => {
  expect(convertPriceFromDollarsToCents(19.99)).toBe(1999);
});

// A percentage needs no currency, but a fixed amount without one can't be written and gives
// undefined. An amount of 0 counts as no commission, whatever its type.
test.each([
  [CommissionType.Percent, 10, null, '10%'],
  [CommissionType.Percent, 12.5, null, '12.5%'],
  [CommissionType.Fixed, 500, 'EUR', '€5.00'],
  [CommissionType.FixedPerOrder, 500, '', undefined],
  [CommissionType.Percent, 0, null, undefined],
  [null, 10, null, undefined],
])('a commission of type %s and %s %s shows as %s', (commissionType, commissionAmount, commissionCurrency, text) => {
  expect(commissionDisplay({ commissionType, commissionAmount, commissionCurrency })).toBe(text);
});
