import type { AddMode } from '@/navigation/routes/shopParameters';
import type { ProductsSection } from '../catalogueRecords';

type Props = {
  section: ProductsSection;
  addMode?: AddMode;
  /** The products belong together, as a collection to copy. */
  isTemplate?: boolean;
};

/** A titled row of products. */
export function ProductsCarousel(_props: Props) {
  return null;
}
