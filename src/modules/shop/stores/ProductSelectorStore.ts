/*
 * Keeps the products picked so far, in the order of picking and up to a fixed limit. Toggling
 * relies on the store's own checks for selection and capacity, and matches products by `id`, not
 * by `accountProductId`.
 */
import { createAccountStore, hookFor } from '@/core/stores';
import type { ShopProduct } from '../shared/ShopProduct';

export const MAX_SELECTABLE_ITEMS = 30;

type State = {
  selectedProducts: readonly ShopProduct[];
  atCapacity: () => boolean;
  isIdSelected: (id: string) => boolean;
  /** Selects a product, unless there are too many, or deselects it. `keepsSelected` never deselects. */
  toggleSelectedProduct: (product: ShopProduct, keepsSelected?: boolean) => void;
  removeProduct: (id: string) => void;
  resetStore: () => void;
};

/** What the user has picked while adding products, in that order. */
export const ProductSelectorStore = createAccountStore<State>((set, get) => ({
  selectedProducts: [],
  atCapacity: () => get().selectedProducts.length >= MAX_SELECTABLE_ITEMS,
  isIdSelected: (id) => get().selectedProducts.some((product) => product.id === id),
  toggleSelectedProduct(product, keepsSelected = false) {
    const { selectedProducts, isIdSelected, atCapacity, removeProduct } = get();
    // Capacity matters only for a product that isn't selected yet: with 29 picked a 30th is added,
    // with 30 another is ignored without notice, and a selected one can still be removed.
    if (!isIdSelected(product.id)) {
      if (!atCapacity()) set({ selectedProducts: [...selectedProducts, product] });
    } else if (!keepsSelected) removeProduct(product.id);
  },
  removeProduct: (id) =>
    set(({ selectedProducts }) => ({ selectedProducts: selectedProducts.filter((product) => product.id !== id) })),
  resetStore: () => set({ selectedProducts: [] }),
}));

export const useProductSelectorStore = hookFor(ProductSelectorStore);
