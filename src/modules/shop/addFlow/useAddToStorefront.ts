import { useState } from 'react';
import { useCloseScreen, useIsMounted } from '@/modules/common';
import { useCreateProducts } from '../products/useCreateProducts';
import type { ShopProduct } from '../shared/ShopProduct';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';
import { forStorefront } from './newProducts';
import { showAddedProducts } from './showAddedProducts';

/** Adds one product to the storefront at once, closes the screen, or as many as given, and confirms the product. */
export function useAddToStorefront({ screensToClose = 1 } = {}) {
  const { createEach } = useCreateProducts();
  const closeScreen = useCloseScreen(screensToClose);
  const isMounted = useIsMounted();
  /** The product whose request is pending. */
  const [adding, setAdding] = useState<ShopProduct>();

  async function addToStorefront(product: ShopProduct): Promise<void> {
    setAdding(product);
    const created = await createEach([forStorefront(product)]);
    setAdding(undefined);
    // The user can try again, with what was edited.
    if (created.length === 0) return;
    // Closing would discard what is picked, and the next URL if the user has gone on to one.
    if (isMounted.current && ProductSelectorStore.getState().selectedProducts.length === 0) closeScreen();
    showAddedProducts(created);
  }

  return { adding, addToStorefront };
}
