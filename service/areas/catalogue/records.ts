import type { World } from '../../base/world.ts';
import { drawingUrl } from '../drawings/url.ts';
import type { CatalogueProduct } from './products.ts';
import type { Vendor } from './vendors.ts';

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
  commissionAmount: product.commission,
  commissionCurrency: 'USD',
  commissionEarned: null,
  commissionType: 'PERCENT',
  comoAction: null,
  currency: 'USD',
  image: drawingUrl(world, product.subject, product.productId),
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

export const vendorRecord = (world: World, { id, label, domain, commission: [minimum, maximum], isNew }: Vendor) => ({
  id,
  label,
  url: `https://www.${domain}`,
  image: drawingUrl(world, 'sign', label),
  commissionPercentageRange: { minimum, maximum },
  tags: isNew ? [{ displayName: 'New', slug: 'new' }] : [],
});
