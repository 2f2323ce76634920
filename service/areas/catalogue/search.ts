/*
 * Finds products in the in-memory catalogue, either by a filter or by likeness to another product.
 * search checks the price range, splits the query into words and keeps the products that pass
 * every condition, in catalogue order. An empty filter returns everything.
 */
import { invalid } from '../../base/refusal.ts';
import type { CatalogueProduct } from './model.ts';
import { CATALOGUE } from './products.ts';

/**
 * Null, a missing field and an empty list all mean no restriction.
 */
export type Filter = {
  brands?: string[] | null;
  category?: string | null;
  createdAfter?: string | null;
  createdBefore?: string | null;
  /** In cents; 0 means no bound. */
  maxPrice?: number | null;
  minPrice?: number | null;
  query?: string | null;
  tags?: string[] | null;
  vendors?: string[] | null;
};

/**
 * Splits on anything but letters and digits of any script, so "Kiln & Co" gives "kiln" and "co".
 * Blank text gives an empty list.
 */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean);

/** Whether every search term is a prefix of a word in the product's title, retailer or category. */
function matches({ title, vendor, category }: CatalogueProduct, terms: string[]): boolean {
  // The category counts as a word too, so "music" finds headphones that don't mention it in their
  // title.
  const words = wordsOf(`${title} ${vendor.label} ${category}`);
  // A final "s" is dropped from the term, so "mugs" finds "Mug"; "tools" still finds "Tools",
  // because "tool" is a prefix of it. Without terms, every product matches.
  return terms.every((word) => words.some((known) => known.startsWith(word.replace(/s$/, ''))));
}

const isAmong = (value: string, chosen: string[] | null | undefined) => !chosen?.length || chosen.includes(value);

export function search(filter: Filter = {}): CatalogueProduct[] {
  const { minPrice, maxPrice, query, category, brands, vendors, tags } = filter;
  // Checked only if both bounds are set, so a minimum of 5000 with a maximum of 0 is accepted.
  if (minPrice && maxPrice && minPrice > maxPrice) throw invalid({ minPrice: 'The lowest price is above the highest' });
  const terms = wordsOf(query ?? '');
  return CATALOGUE.filter((product) => {
    // Bounds apply to what a buyer pays: 4500 reduced to 3600 passes a maximum of 4000.
    const price = product.salePrice ?? product.price;
    return (
      isAmong(product.vendor.id, vendors) &&
      isAmong(product.vendor.label, brands) &&
      (!category || product.category === category) &&
      (!tags?.includes('new') || product.age < 60) &&
      (!tags?.includes('sale') || product.salePrice !== null) &&
      price >= (minPrice || 0) &&
      price <= (maxPrice || Infinity) &&
      matches(product, terms)
    );
  });
}

/** Products of the same kind, those of other retailers first. */
export const similarTo = (product: CatalogueProduct): CatalogueProduct[] =>
  CATALOGUE.filter(
    ({ subject, instanceId }) => subject === product.subject && instanceId !== product.instanceId,
  ).toSorted(
    (one, other) => Number(one.vendor.id === product.vendor.id) - Number(other.vendor.id === product.vendor.id),
  );
