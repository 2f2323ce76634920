import { useMemo } from 'react';
import type { ShopProduct } from '../shared/ShopProduct';
import { useProductSelectorStore } from '../stores/ProductSelectorStore';
import { useShopProductStore } from '../stores/ShopProductStore';

/** What the user has picked, in that order, with the edits made since. */
export function usePickedProducts(): readonly ShopProduct[] {
  const selectedProducts = useProductSelectorStore((state) => state.selectedProducts);
  const productsMap = useShopProductStore((state) => state.productsMap);
  return useMemo(
    () => selectedProducts.map((product) => ({ ...product, ...productsMap.get(product.id) })),
    [selectedProducts, productsMap],
  );
}
