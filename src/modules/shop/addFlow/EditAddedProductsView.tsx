/*
 * Passes the products from the route's parameters to the general removal screen, and takes those
 * it reports out of the selection store.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { EditProductsView } from '../products/removing/EditProductsView';
import type { ShopProduct } from '../shared/ShopProduct';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';

/** Takes products out of what the user has picked. */
export default function EditAddedProductsView({ route }: ScreenProps<typeof RootRoutes.ShopEditAddedProducts>) {
  return <EditProductsView products={route.params.inputProducts} onDone={deselect} />;
}

/**
 * Fetches the state anew for each id, so every removal starts from the result of the previous one.
 */
const deselect = (products: readonly ShopProduct[]): void =>
  products.forEach(({ id }) => ProductSelectorStore.getState().removeProduct(id));
