import type { ShopProduct } from '@/navigation/routes/shopParameters';

type Props = {
  product: ShopProduct;
};

/** One of the creator's products. Swiped aside, it can be shared or deleted. */
export function SwipeableMyProductsListItem(_props: Props) {
  return null;
}
