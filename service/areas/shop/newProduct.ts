/*
 * Builds shop products and applies edits to them. A new product starts as a copy of a catalogue
 * entry or as a blank, and then goes through `changeProduct` like any edit, so both obey the same
 * checks. Nothing here puts the product into a shop; that is left to the caller.
 */
import { invalid, notFound } from '../../base/refusal.ts';
import type { World } from '../../base/world.ts';
import type { CatalogueProduct } from '../catalogue/model.ts';
import { checkProductUrl, productByInstance } from '../catalogue/products.ts';
import { productPicture } from '../catalogue/records.ts';
import type { ShopProduct } from './model.ts';

/** The product input. Omitted fields of a new product default to the catalogue's values. */
export type ProductDetails = Partial<{
  /**
   * Null counts as omitted, here and in the fields below.
   */
  active: boolean | null;
  addedStandalone: boolean | null;
  /**
   * Read only on creation. `changeProduct` ignores it, so an edit doesn't tie a product to another
   * catalogue entry.
   */
  catalogInstanceId: string | null;
  currency: string | null;
  image: string | null;
  price: number | null;
  priceVisible: boolean | null;
  title: string | null;
  url: string | null;
  vendor: string | null;
}>;

/**
 * A commission of 0 is stored as null, so that "no commission" has one form.
 */
export const productFrom = (world: World, source: CatalogueProduct, id: string): ShopProduct => ({
  id,
  active: true,
  addedStandalone: true,
  catalogInstanceId: source.instanceId,
  catalogProductId: source.productId,
  commissionAmount: source.commission || null,
  commissionEarned: null,
  commissionType: source.commissionType,
  currency: source.currency,
  image: productPicture(world, source),
  price: source.price,
  salePrice: source.salePrice,
  priceVisible: true,
  title: source.title,
  url: source.url,
  vendor: source.vendor.id,
  vendorDisplayName: source.vendor.label,
  views: 0,
});

/**
 * The empty title would fail in `changeProduct`, so a product created from this needs a title in
 * its details.
 */
export const blankProduct = (id: string): ShopProduct => ({
  id,
  active: true,
  addedStandalone: true,
  catalogInstanceId: null,
  catalogProductId: null,
  commissionAmount: null,
  commissionEarned: null,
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
  // No id means a blank product, but an id that the catalogue doesn't know is refused.
  if (catalogInstanceId && !source) throw notFound('Product of the catalogue');
  if (source?.isWithdrawn) throw invalid({ catalogInstanceId: 'The retailer has withdrawn this product' });
  const product = source ? productFrom(world, source, id) : blankProduct(id);
  return changeProduct(product, details);
}

/**
 * Applies the given fields atomically: if one is invalid, none is changed. The URL is checked only when it changes, so
 * that a product that moderation has flagged since can still be hidden.
 */
export function changeProduct(product: ShopProduct, details: ProductDetails): ShopProduct {
  const { active, addedStandalone, currency, image, price, priceVisible, title, url, vendor } = details;
  // A draft, so that `product` stays as it was until the checks have passed. An empty currency
  // keeps the old one, whereas an empty image, a price of 0 or `false` is applied. The vendor
  // serves as display name only while there is none.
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
  // Blankness is judged without the surrounding spaces, but they do count towards the length.
  if (!changed.title.trim() || changed.title.length > 200) throw invalid({ title: 'Between 1 and 200 characters' });
  if (changed.price < 0) throw invalid({ price: 'A price can’t be below zero' });
  // A product without a URL is checked even if nothing changed, so that a blank one can't skip the
  // check.
  if (!product.url || changed.url !== product.url) checkProductUrl(changed.url);
  // Writes into the given object, so a product that is already in a shop is updated there.
  return Object.assign(product, changed);
}
