import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { AddMode } from '../shared/AddMode';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

/** Offers the ways to add to the creator's products. Without the catalogue they go to the storefront. */
export function startAddingProducts(hasCatalogue: boolean): void {
  if (hasCatalogue) {
    ShopBottomSheetStore.getState().navigate({ type: 'product', addMode: { type: 'myProducts' } });
  } else {
    const addMode: AddMode = { type: 'myShop' };
    navigateTo(RootRoutes.AddProducts, { addMode, analyticsValues: { addMode } });
  }
}
