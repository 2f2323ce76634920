import type { ShopProduct } from '@/navigation/routes/shopParameters';

type Props = {
  product: ShopProduct;
  productState: 'add' | 'added' | 'default' | 'compact' | 'reorder' | 'compactAdd' | 'large';
  onPress?: () => void;
};

export function ProductDetails(_props: Props) {
  return null;
}
