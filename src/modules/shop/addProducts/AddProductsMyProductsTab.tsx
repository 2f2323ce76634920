/*
 * Hands the search text to the container of the creator's products and draws a card for each
 * product it renders, marked as added or still to add.
 */
import type { AddMode } from '@/navigation/routes/shopParameters';
import { useIsAlreadyAdded } from '../adding/useIsAlreadyAdded';
import { MyProductsContainer } from '../myProducts/MyProductsContainer';
import { ProductDetailCard } from '../products/row/ProductDetailCard';

type Props = { addMode: AddMode; query: string };

/** The creator's own products, to pick from. */
export function AddProductsMyProductsTab({ addMode, query }: Props) {
  // These products are already saved to the creator's account, so `accountProductId` identifies
  // them.
  const isAlreadyAdded = useIsAlreadyAdded(addMode, 'accountProductId');
  return (
    <MyProductsContainer
      query={query}
      renderItem={(product) => (
        <ProductDetailCard
          productId={product.id}
          productState={isAlreadyAdded(product) ? 'added' : 'add'}
          allowOnPress={false}
          addSpacerPadding
        />
      )}
    />
  );
}
