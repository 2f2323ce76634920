import type { AddMode } from '@/navigation/routes/shopParameters';
import type { ProductListProps } from './ProductFrame';
import { ProductGrid } from './ProductGrid';
import { ProductRows } from './ProductRows';

/** Catalogue products: cards to look at, or rows to pick from. */
export const ProductList = ({ addMode, ...list }: ProductListProps & { addMode?: AddMode }) =>
  addMode ? <ProductRows {...list} addMode={addMode} /> : <ProductGrid {...list} />;
