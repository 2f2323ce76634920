import { invalid, notFound } from '../../base/refusal.ts';
import type { World } from '../../base/world.ts';
import { checkProductAddress, productByInstance, type CatalogueProduct } from '../catalogue/products.ts';
import { drawingUrl } from '../drawings/address.ts';
import type { ShopProduct } from './model.ts';

/** What the app may say of a product. Whatever it leaves out comes from the catalogue. */
export type ProductDetails = Partial<{
  active: boolean | null;
  addedStandalone: boolean | null;
  catalogInstanceId: string | null;
  currency: string | null;
  image: string | null;
  price: number | null;
  priceVisible: boolean | null;
  title: string | null;
  url: string | null;
  vendor: string | null;
}>;

export const productFrom = (world: World, source: CatalogueProduct, id: string): ShopProduct => ({
  id,
  active: true,
  addedStandalone: true,
  catalogInstanceId: source.instanceId,
  catalogProductId: source.productId,
  commissionAmount: source.commission,
  commissionType: 'PERCENT',
  currency: 'USD',
  image: drawingUrl(world, source.shows, source.productId),
  price: source.price,
  salePrice: source.salePrice,
  priceVisible: true,
  title: source.title,
  url: source.url,
  vendor: source.vendor.id,
  vendorDisplayName: source.vendor.label,
  views: 0,
});

const ownProduct = (id: string): ShopProduct => ({
  id,
  active: true,
  addedStandalone: true,
  catalogInstanceId: null,
  catalogProductId: null,
  commissionAmount: null,
  commissionType: 'NONE',
  currency: 'USD',
  image: '',
  price: 0,
  salePrice: null,
  priceVisible: true,
  title: '',
  url: '',
  vendor: null,
  vendorDisplayName: null,
  views: 0,
});

export function createProduct(world: World, details: ProductDetails): ShopProduct {
  const id = `product-${world.people.nextId()}`;
  const { catalogInstanceId } = details;
  const source = productByInstance(catalogInstanceId);
  if (catalogInstanceId && !source) throw notFound('Product of the catalogue');
  const product = source ? productFrom(world, source, id) : ownProduct(id);
  return changeProduct(product, details);
}

/** Sets what is given, all of it or, when something can't be taken, nothing. */
export function changeProduct(product: ShopProduct, details: ProductDetails): ShopProduct {
  const { active, addedStandalone, currency, image, price, priceVisible, title, url, vendor } = details;
  const changed = {
    active: active ?? product.active,
    addedStandalone: addedStandalone ?? product.addedStandalone,
    currency: currency || product.currency,
    image: image ?? product.image,
    price: price ?? product.price,
    priceVisible: priceVisible ?? product.priceVisible,
    title: title ?? product.title,
    url: url ?? product.url,
    vendor: vendor ?? product.vendor,
    vendorDisplayName: product.vendorDisplayName ?? vendor ?? null,
  };
  if (!changed.title.trim() || changed.title.length > 200) throw invalid({ title: 'Between 1 and 200 characters' });
  if (changed.price < 0) throw invalid({ price: 'A price can’t be below zero' });
  checkProductAddress(changed.url);
  return Object.assign(product, changed);
}
