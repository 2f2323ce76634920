/*
 * Keeps an ordered list of products for a group that is still being put together. Changes replace
 * the array instead of mutating it, and products are matched by `accountProductId`.
 */
import { createAccountStore, hookFor } from '@/core/stores';
import type { ShopProduct } from '../shared/ShopProduct';
import { arrayMove } from '../storefront/arrayMove';

type State = {
  products: readonly ShopProduct[];
  isProductAdded: (accountProductId: string) => boolean;
  /** Adds a product at the end, or removes it. */
  toggleProduct: (product: ShopProduct) => void;
  reorderProduct: (from: number, to: number) => void;
  resetStore: () => void;
};

/** The products of a collection or post that doesn't exist yet. */
export const NewGroupProductStore = createAccountStore<State>((set, get) => ({
  products: [],
  isProductAdded: (id) => get().products.some(({ accountProductId }) => accountProductId === id),
  toggleProduct(product) {
    const { products, isProductAdded } = get();
    const { accountProductId } = product;
    const others = products.filter((known) => known.accountProductId !== accountProductId);
    // Removing and adding again doesn't restore the old place: with A and B in the list, toggling
    // A leaves B, and toggling A once more gives B, A.
    set({ products: isProductAdded(accountProductId) ? others : [...products, product] });
  },
  reorderProduct: (from, to) => set(({ products }) => ({ products: arrayMove(products, from, to) })),
  resetStore: () => set({ products: [] }),
}));

export const useNewGroupProductStore = hookFor(NewGroupProductStore);
