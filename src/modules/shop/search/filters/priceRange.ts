import { formatNumber } from '@/core/numbers';
import { i18nInstance } from '@/i18n/language';
import { convertPriceFromCentsToDollars, convertPriceFromDollarsToCents } from '../../products/productMoney';
import type { SearchFilters } from '../searchFilters';

/** In dollars. A missing end is open. */
export type PriceRange = { low?: number; high?: number };
type StoredRange = Pick<SearchFilters, 'minPrice' | 'maxPrice'>;

export const priceScale = { min: 0, max: 1000, step: 100 };

/** The service's integers have 32 bits. */
const HIGHEST_STORED_PRICE = 2 ** 31 - 1;

export const fromFilters = ({ minPrice, maxPrice }: StoredRange): PriceRange => ({
  low: convertPriceFromCentsToDollars(minPrice) || undefined,
  high: convertPriceFromCentsToDollars(maxPrice) || undefined,
});

export function toFilters({ low, high }: PriceRange): StoredRange {
  // The whole slider stands for any price. A typed maximum of 1000 alone doesn't.
  if (low === priceScale.min && high === priceScale.max) return { minPrice: 0, maxPrice: 0 };
  return { minPrice: toStoredPrice(low), maxPrice: toStoredPrice(high) };
}

const toStoredPrice = (price = 0) => Math.min(convertPriceFromDollarsToCents(price), HIGHEST_STORED_PRICE);

export const isReversed = ({ low, high }: PriceRange): boolean => low !== undefined && high !== undefined && low > high;

/** Moves the other end out of the way of the one that was typed. */
export function makeRoom(range: PriceRange, typed: keyof PriceRange): PriceRange {
  const { low = 0, high = 0 } = range;
  if (!isReversed(range)) return range;
  return typed === 'low'
    ? { low, high: low + priceScale.step }
    : { low: Math.max(priceScale.min, high - priceScale.step), high };
}

/** Undefined without a price filter. */
export function describePrices({ minPrice, maxPrice }: StoredRange): string | undefined {
  if (minPrice) return `$${shorten(minPrice)}${maxPrice ? `-${shorten(maxPrice)}` : '+'}`;
  return maxPrice ? i18nInstance.t('Shop:shopSearchScreen.upTo', { price: shorten(maxPrice) }) : undefined;
}

const shorten = (price: number) => formatNumber(convertPriceFromCentsToDollars(price), '0.[00]a');
