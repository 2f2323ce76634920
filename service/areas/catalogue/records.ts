import type { World } from '../../base/world.ts';
import { drawingUrl } from '../drawings/url.ts';
import type { CatalogueProduct } from './model.ts';
import type { Vendor } from './vendors.ts';

/** The URL of a product's picture; empty without one. */
export const productPicture = (world: World, { subject, productId }: CatalogueProduct): string =>
  subject ? drawingUrl(world, subject, productId) : '';

/** A catalogue product in the shape of a shop product. Its id is distinct, because the app's cache is keyed by id. */
export const productRecord = (world: World, product: CatalogueProduct) => ({
  id: product.instanceId,
  accountProductId: null,
  active: true,
  addedStandalone: false,
  analytics: { views: 0, clicks: 0 },
  brand: product.vendor.label,
  catalogInstanceId: product.instanceId,
  catalogProductId: product.productId,
  commissionAmount: product.commission || null,
  commissionCurrency: product.currency,
  commissionEarned: null,
  commissionType: product.commissionType,
  comoAction: null,
  currency: product.currency,
  image: productPicture(world, product),
  position: 0,
  price: product.price,
  salePrice: product.salePrice,
  priceVisible: true,
  title: product.title,
  type: 'PRODUCT',
  url: product.url,
  vendor: product.vendor.id,
  vendorDisplayName: product.vendor.label,
});

export const vendorRecord = (
  world: World,
  { id, label, domain, commission: [minimum, maximum], isNew, hasNoLogo }: Vendor,
) => ({
  id,
  label,
  url: `https://www.${domain}`,
  image: hasNoLogo ? null : drawingUrl(world, 'sign', label),
  commissionPercentageRange: maximum ? { minimum, maximum } : null,
  tags: isNew ? [{ displayName: 'New', slug: 'new' }] : [],
});
