import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { ShopProduct } from '../shared/ShopProduct';

/** Opens the form of a product that isn't in the shop yet. */
export function openProductEditor(product: ShopProduct): void {
  const isEditing = false;
  navigateTo(RootRoutes.EditShopProduct, { inputProduct: product, isEditing, analyticsValues: { product, isEditing } });
}
