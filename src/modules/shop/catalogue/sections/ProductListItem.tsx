import type { AddMode, ShopProduct } from '@/navigation/routes/shopParameters';

type Props = {
  product: ShopProduct;
  /** Without one, a press opens the product instead of picking it. */
  addMode?: AddMode;
};

/** A card of the catalogue, as wide as `useProductCardSize` says. */
export function ProductListItem(_props: Props) {
  return null;
}
