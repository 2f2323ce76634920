/*
 * Shows the products from the route's parameters in the shared edit view, and removes those it
 * hands back from the selection store.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { EditProductsView } from '../products/edit/EditProductsView';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';

/** Takes products out of what the user has picked. */
export default function EditAddedProductsView({ route }: ScreenProps<typeof RootRoutes.ShopEditAddedProducts>) {
  return <EditProductsView products={route.params.inputProducts} onDone={deselect} />;
}

/**
 * Needs nothing from a render, so it lives outside the component and keeps one identity. Removal
 * goes by `id`.
 */
const deselect = (products: readonly ShopProduct[]): void =>
  products.forEach(({ id }) => ProductSelectorStore.getState().removeProduct(id));
