import type { ProductFragment } from '@/api/generated/types';
import { toShopProducts } from '../products/shopProduct';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

/** Opens the sheet that confirms new products. */
export const showAddedProducts = (products: readonly ProductFragment[]): void =>
  ShopBottomSheetStore.getState().navigate({
    type: 'productAdded',
    products: toShopProducts(products),
  });
