import { useMemo } from 'react';
import type { ProductFragment } from '@/api/generated/types';
import type { RefreshableLoad } from '@/modules/common';
import { toShopProducts } from '../../products/shopProduct';
import type { AddMode } from '../../shared/AddMode';
import { ProductGrid } from './ProductGrid';
import { ProductRows } from './ProductRows';

type Props = {
  products: readonly ProductFragment[] | undefined;
  /** Leave it out for products that don't have to be loaded. */
  load?: RefreshableLoad;
  addMode?: AddMode;
};

/** Catalogue products: cards to look at, or rows to pick from. */
export function ProductList({ products, load, addMode }: Props) {
  const items = useMemo(() => products && toShopProducts(products), [products]);
  const list = { products: items, load };
  return addMode ? <ProductRows {...list} addMode={addMode} /> : <ProductGrid {...list} />;
}
