/*
 * Looks up a product by its id, hands it to `ProductDetails`, and decides what a press on the row
 * opens. Nothing is rendered while the lookup finds no product. The remaining display props pass
 * through unchanged.
 */
import type { ComponentProps } from 'react';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { ShopProduct } from '../../shared/ShopProduct';
import { openProductEditor } from '../openProductEditor';
import { useShopProduct } from '../useShopProduct';
import { ProductDetails } from './ProductDetails';

type Props = Pick<
  ComponentProps<typeof ProductDetails>,
  'showPrice' | 'displayCommissionBadge' | 'addSpacerPadding'
> & {
  productId: string;
  /**
   * The three states used while adding. None of them has a grip, so the row needs no `DragList`
   * around it.
   */
  productState: 'add' | 'added' | 'compactAdd';
  allowOnPress?: boolean;
};

/** The row of a product that is known by its id, while the user adds products. */
export function ProductDetailCard({ productId, productState, allowOnPress = true, ...row }: Props) {
  const product = useShopProduct(productId);
  if (!product) return null;
  return (
    <ProductDetails
      {...row}
      product={product}
      productState={productState}
      onPress={allowOnPress ? () => openProduct(product) : undefined}
    />
  );
}

/** A catalogue product can only be looked at. */
function openProduct(product: ShopProduct): void {
  const { id: productId, catalogInstanceId } = product;
  // `catalogInstanceId` is null for a product that is not from the catalogue, and such a product
  // opens in the editor instead.
  if (catalogInstanceId) {
    const inAddFlow = true;
    navigateTo(RootRoutes.ViewCatalogProduct, { productId, inAddFlow, analyticsValues: { productId, inAddFlow } });
  } else {
    openProductEditor(product);
  }
}
