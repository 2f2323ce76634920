import { useState } from 'react';
import { useCloseScreen } from '@/modules/common';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { useCreateProducts } from '../products/useCreateProducts';
import { forStorefront } from './newProducts';
import { showAddedProducts } from './showAddedProducts';

/** Adds one product to the storefront at once, closes the screen, or as many as given, and confirms the product. */
export function useAddToStorefront({ screensToClose = 1 } = {}) {
  const { createEach } = useCreateProducts();
  const closeScreen = useCloseScreen(screensToClose);
  /** The product whose request is pending. */
  const [adding, setAdding] = useState<ShopProduct>();

  async function addToStorefront(product: ShopProduct): Promise<void> {
    setAdding(product);
    const created = await createEach([forStorefront(product)]);
    setAdding(undefined);
    // The user can try again, with what was edited.
    if (created.length === 0) return;
    closeScreen();
    showAddedProducts(created);
  }

  return { adding, addToStorefront };
}
