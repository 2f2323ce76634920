/*
 * Builds the input for creating products from shop products. Both exported builders spread the
 * shared fields first and then override those that differ, so the order of the spread matters.
 */
import { convertPriceFromDollarsToCents } from '../products/productMoney';
import type { NewProduct } from '../products/useCreateProducts';
import type { ShopProduct } from '../shared/ShopProduct';

/**
 * Counted in UTF-16 units, as `slice` does.
 */
const MAX_TITLE_LENGTH = 200;

/**
 * `Number` also accepts a price held as text, so "12.50" dollars becomes 1250 cents. An empty
 * currency falls back to USD.
 */
const toNewProduct = ({ catalogInstanceId, catalogProductId, details }: ShopProduct): NewProduct => ({
  catalogInstanceId,
  catalogProductId,
  position: 0,
  active: details.active,
  image: details.image,
  price: convertPriceFromDollarsToCents(Number(details.price)),
  currency: details.currency || 'USD',
  priceVisible: true,
  title: details.title,
  url: details.url,
});

/** One of several products that the user has picked. */
export const fromPicked = (product: ShopProduct, addedStandalone: boolean): NewProduct => ({
  ...toNewProduct(product),
  title: product.details.title.slice(0, MAX_TITLE_LENGTH),
  vendor: null,
  addedStandalone,
});

/** A product that goes to the storefront by itself. */
export const forStorefront = (product: ShopProduct): NewProduct => ({
  ...toNewProduct(product),
  active: true,
  vendor: product.details.vendor,
  addedStandalone: true,
});
