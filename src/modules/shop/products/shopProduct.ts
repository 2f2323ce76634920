/*
 * Converts products between the service's `ProductFragment` and the app's `ShopProduct`. The
 * service counts prices in whole cents, the app keeps them as strings in dollars, and each
 * direction converts them. Going back to a fragment does not restore everything: the sale price
 * and the moderation code become null.
 */
import type { ProductFragment } from '@/api/generated/types';
import type { ProductAddType, ShopProduct, ShopProductFields } from '../shared/ShopProduct';
import { convertPriceFromCentsToDollars, convertPriceFromDollarsToCents } from './productMoney';
import { getVendor } from './vendorName';

/**
 * Missing ids of the catalogue become null, whether they came as null or as an empty string, so
 * callers can test them simply. `productAddType` is left out as a key when it is not given.
 */
export function mapProductFragmentToShopProduct(
  product: ProductFragment,
  productAddType?: ProductAddType,
): ShopProduct {
  return {
    id: product.id,
    accountProductId: product.accountProductId ?? '',
    catalogInstanceId: product.catalogInstanceId || null,
    catalogProductId: product.catalogProductId || null,
    details: mapProductFragmentToProductDetails(product),
    analytics: { clicks: product.analytics?.clicks ?? 0, views: product.analytics?.views ?? 0 },
    ...(productAddType && { productAddType }),
  };
}

/**
 * The arrow function matters: passed directly to `map`, the mapper would receive the array index
 * as its `productAddType`.
 */
export const toShopProducts = (products: readonly ProductFragment[]): ShopProduct[] =>
  products.map((product) => mapProductFragmentToShopProduct(product));

/**
 * A code that is not listed, or no code at all, gives an undefined `validUrl`.
 */
const urlStates: Readonly<Record<string, ShopProductFields['validUrl']>> = { BAN: 'unsafe', SCW: 'sensitive' };

/**
 * A price of 2400 becomes `'24'`. A sale price of 0 counts as no sale and becomes null, as do a
 * commission amount and earnings of 0. Commission amounts are not converted, since they can be
 * percentages. `??` lets an empty `vendorDisplayName` through to `getVendor` without falling back
 * to `vendor`.
 */
export const mapProductFragmentToProductDetails = (product: ProductFragment): ShopProductFields => ({
  title: product.title ?? '',
  image: product.image ?? '',
  url: product.url,
  addedStandalone: product.addedStandalone,
  price: String(convertPriceFromCentsToDollars(product.price)),
  salePrice: product.salePrice ? String(convertPriceFromCentsToDollars(product.salePrice)) : null,
  currency: product.currency || 'USD',
  active: product.active,
  vendor: getVendor(product.vendorDisplayName ?? product.vendor, product.url),
  commissionType: product.commissionType,
  commissionAmount: product.commissionAmount || null,
  commissionCurrency: product.commissionCurrency ?? '',
  commissionEarned: product.commissionEarned || null,
  validUrl: urlStates[product.comoAction ?? ''],
});

/** The record that stands in the cache until the service has answered. Only the service knows its moderation state. */
export const mapShopProductToProductFragment = (
  { id, accountProductId, catalogInstanceId, catalogProductId, details, analytics }: ShopProduct,
  type: 'PRODUCT' | 'COLLECTION' | 'POST',
): ProductFragment => ({
  __typename: 'CommerceStoreProduct',
  id,
  accountProductId,
  catalogInstanceId: catalogInstanceId || null,
  catalogProductId: catalogProductId || null,
  active: details.active,
  addedStandalone: details.addedStandalone,
  url: details.url,
  title: details.title,
  image: details.image,
  price: convertPriceFromDollarsToCents(Number(details.price)),
  currency: details.currency || 'USD',
  commissionType: details.commissionType || null,
  commissionAmount: details.commissionAmount || null,
  commissionEarned: details.commissionEarned || null,
  commissionCurrency: details.commissionCurrency,
  vendorDisplayName: details.vendor,
  type,
  analytics: { __typename: 'AnalyticsInsights', clicks: analytics.clicks, views: analytics.views },
  priceVisible: true,
  brand: null,
  comoAction: null,
  position: null,
  salePrice: null,
  vendor: null,
});
