import { createAccountStore, hookFor } from '@/core/stores';
import type { ShopProduct } from '../shared/ShopProduct';

type State = {
  productsMap: ReadonlyMap<string, ShopProduct>;
  setProducts: (products: readonly ShopProduct[]) => void;
  removeProduct: (id: string) => void;
  reset: () => void;
};

/**
 * Products that the user is adding, by id: what was found for them, with the user's edits. `useShopProduct` reads them.
 * Never put a saved product here: its copy would hide later changes.
 */
export const ShopProductStore = createAccountStore<State>((set) => ({
  productsMap: new Map(),
  setProducts: (products) =>
    set(({ productsMap }) => ({
      productsMap: new Map([...productsMap, ...products.map((product) => [product.id, product] as const)]),
    })),
  removeProduct: (id) =>
    set(({ productsMap }) => ({ productsMap: new Map([...productsMap].filter(([known]) => known !== id)) })),
  reset: () => set({ productsMap: new Map() }),
}));

export const useShopProductStore = hookFor(ShopProductStore);
