import { ProductFragmentDoc } from '@/api/generated/operations';
import { createAccountStore, hookFor } from '@/core/stores';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';

type State = {
  productsMap: ReadonlyMap<string, ShopProduct>;
  /** Falls back to the cached record, which it doesn't watch. */
  getProductById: (id: string) => ShopProduct | undefined;
  setProducts: (products: readonly ShopProduct[]) => void;
  removeProduct: (id: string) => void;
  reset: () => void;
};

/** Products by id, so that one screen can open another with an id alone. */
export const ShopProductStore = createAccountStore<State>((set, get) => ({
  productsMap: new Map(),
  getProductById(id) {
    const known = get().productsMap.get(id);
    if (known) return known;
    const cached = ApolloClientInstance.cache.readFragment({
      fragment: ProductFragmentDoc,
      fragmentName: 'Product',
      id: `CommerceStoreProduct:${id}`,
    });
    return cached ? mapProductFragmentToShopProduct(cached) : undefined;
  },
  setProducts: (products) =>
    set(({ productsMap }) => ({
      productsMap: new Map([...productsMap, ...products.map((product) => [product.id, product] as const)]),
    })),
  removeProduct: (id) =>
    set(({ productsMap }) => ({ productsMap: new Map([...productsMap].filter(([known]) => known !== id)) })),
  reset: () => set({ productsMap: new Map() }),
}));

export const useShopProductStore = hookFor(ShopProductStore);
