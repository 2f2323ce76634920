/*
 * Completes a short list of hand-written special cases into full catalogue products, such as other
 * currencies, fixed commissions, a missing picture and a withdrawn product. Each entry states only
 * what sets it apart, and the map at the end supplies the rest.
 */
import type { CatalogueProduct } from './model.ts';
import { GUILD, NORDIC_ATELIER } from './vendors.ts';

/**
 * `subject` must be written out even when it is undefined, so a missing picture is a choice and
 * not an omission.
 */
type Details = Pick<CatalogueProduct, 'title' | 'subject' | 'price'> & Partial<CatalogueProduct>;

/** Cases that the generated products don't have. Only the picture's subject may be missing. */
const RARE: readonly Details[] = [
  { title: 'Travel Teapot with Case', subject: 'teapot', price: 7400, commissionType: 'FIXED', commission: 650 },
  { title: 'Tile from Lisbon', subject: 'plate', price: 3890, currency: 'EUR', commission: 8.5 },
  {
    title: 'Trimming Tools from Seto',
    subject: 'tools',
    price: 7800,
    currency: 'JPY',
    commissionType: 'FIXED',
    commission: 400,
  },
  { title: 'Raw Porcelain, 5 kg', subject: undefined, price: 2650 },
  { title: 'Guild Yearbook', subject: 'book', price: 1800, vendor: GUILD, commissionType: 'NONE', commission: 0 },
  { title: 'Last Year’s Mug', subject: 'mug', price: 1500, isWithdrawn: true },
];

/**
 * Runs of other characters become one hyphen: "Raw Porcelain, 5 kg" gives "raw-porcelain-5-kg".
 */
const slugOf = (title: string) => title.toLowerCase().replace(/[^a-z\d]+/g, '-');

/**
 * The details are spread last, so they override the defaults above them. Titles must differ within
 * a vendor, because ids and URLs are made from them.
 */
export const RARE_PRODUCTS: readonly CatalogueProduct[] = RARE.map((details) => {
  const { title, vendor = NORDIC_ATELIER } = details;
  const productId = `${vendor.id}-${slugOf(title)}`;
  return {
    instanceId: `catalogue-${productId}`,
    productId,
    vendor,
    category: 'imports',
    currency: 'USD',
    salePrice: null,
    commissionType: 'PERCENT',
    commission: 6,
    url: `https://www.${vendor.domain}/products/${slugOf(title)}`,
    age: 90,
    ...details,
  };
});
