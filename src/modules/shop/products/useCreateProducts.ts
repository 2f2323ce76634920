/*
 * Creates products on the service, adds them to the cached list of the account, and reports the
 * number created to `openShop`. `createTogether` sends one request and `createEach` sends one per
 * product, but both go through `create`, which waits its turn in `storefrontOrder`. If a response
 * is lost, `create` can rebuild it by comparing the cached list with the ids noted at sending.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import {
  AddCommerceStoreProductDocument,
  AddCommerceStoreProductsDocument,
  GetCommerceStoreProductsForAccountDocument,
} from '@/api/generated/operations';
import type { CommerceStoreProductDetailsInput, ProductFragment } from '@/api/generated/types';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { storefrontOrder } from '../storefront/shopQueue';
import { ShopCache } from '../storefront/storefrontCache';
import { useSaveShopChange } from '../storefront/useSaveShopChange';
import { useOpenShop } from './useOpenShop';

/** Only the catalogue's own products have a `catalogInstanceId`, from which the service knows the rest. */
export type NewProduct = CommerceStoreProductDetailsInput;

type Products = readonly ProductFragment[];

type Creation<Data, Variables> = {
  /** For the log. */
  name: string;
  /**
   * `NoInfer` on the other fields leaves this document as the source of both types, so variables
   * or mappers that do not fit it fail to compile.
   */
  mutation: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  /**
   * `productsIn` and `toResponse` are opposites: one takes the products out of a response, the
   * other wraps products as if the service had answered.
   */
  productsIn: (data: NoInfer<Data>) => Products;
  toResponse: (products: Products) => NoInfer<Data>;
  batch?: object;
  refetchOnSuccess?: boolean;
};

/**
 * Adds products to the creator's own. Both functions report failures, and resolve to the products that were created, in
 * the order given. The first products of all open the shop.
 */
export function useCreateProducts() {
  const { cache } = useApolloClient();
  const save = useSaveShopChange();
  const openShop = useOpenShop();

  // Memoised so that both functions keep their identity between renders while the three
  // dependencies stay the same.
  return useMemo(() => {
    async function create<Data, Variables>(
      accountUuid: string,
      products: readonly NewProduct[],
      { productsIn, toResponse, ...request }: Creation<Data, Variables>,
    ): Promise<Products> {
      // Reads the cache anew on each call, since the list before and after the request must be
      // compared. A list that is not cached counts as empty.
      const own = () =>
        cache.readQuery({ query: GetCommerceStoreProductsForAccountDocument, variables: { accountUuid } })
          ?.getCommerceStoreProductsForAccount?.storeProducts ?? [];
      let known: ReadonlySet<string> = new Set();

      const { data } = await afterPendingChange(storefrontOrder, () =>
        save<Data, Variables>({
          ...request,
          // Noted when the request is sent, not when `create` is called, because changes ahead in
          // the queue may still add products.
          onSend: () => (known = new Set(own().map(({ id }) => id))),
          update: (target, response) =>
            ShopCache.addProductsToCache(target, { accountUuid, products: productsIn(response) }),
          recoverResponse() {
            const added = own().filter(({ id }) => !known.has(id));
            // Follows the order of the request, not that of the cached list. A product without a
            // match adds nothing.
            const created = products.flatMap((product) => added.find(isMadeFrom(product)) ?? []);
            // All or nothing: if three products were asked for and two are found, the result is
            // undefined and not a partial response.
            return created.length === products.length ? toResponse(created) : undefined;
          },
        }),
      );
      // Without data the list is empty, so callers see a failure as zero products created.
      return data ? productsIn(data) : [];
    }

    return {
      /** One request for all: the service adds every product, or none. */
      async createTogether(products: readonly NewProduct[], batch?: object): Promise<Products> {
        // Read once, before waiting, so the request, the cache update and `openShop` concern the
        // same account even if the user switches meanwhile.
        const accountUuid = selectedAccountUuid();
        const created = await create(accountUuid, products, {
          name: 'useCreateProducts',
          mutation: AddCommerceStoreProductsDocument,
          variables: { input: { accountUuid, productDetails: [...products] } },
          productsIn: ({ addCommerceStoreProducts }) => addCommerceStoreProducts ?? [],
          toResponse: (response) => ({ addCommerceStoreProducts: [...response] }),
          batch,
        });
        openShop(accountUuid, created.length);
        return created;
      },

      /** A request for each product. */
      async createEach(products: readonly NewProduct[]): Promise<Products> {
        const accountUuid = selectedAccountUuid();
        const hasAccountChanged = watchAccount();
        // One object shared by all requests of this call, and a new one for the next call.
        const batch = {};
        // `Promise.all` keeps the order of the input, whichever request finishes first. A failed
        // one gives an empty list, which `flat` drops: `[[a], [], [c]]` becomes `[a, c]`.
        const results = await Promise.all(
          products.map((product) =>
            create(accountUuid, [product], {
              name: 'useCreateProduct',
              mutation: AddCommerceStoreProductDocument,
              variables: { input: { accountUuid, ...product } },
              productsIn: ({ addCommerceStoreProduct }) => (addCommerceStoreProduct ? [addCommerceStoreProduct] : []),
              // An empty list becomes a null product, which `productsIn` turns back into an empty
              // list.
              toResponse: ([response = null]) => ({ addCommerceStoreProduct: response }),
              batch,
              // Their responses can arrive in another order than the service has given them.
              refetchOnSuccess: products.length > 1,
            }),
          ),
        );
        // Some may have been created before the switch.
        const created = hasAccountChanged() ? [] : results.flat();
        openShop(accountUuid, created.length);
        return created;
      },
    };
  }, [cache, save, openShop]);
}

/**
 * Curried for use in `find`. A catalogue product is recognised by its `catalogInstanceId` alone;
 * for others both the URL and the title must be equal, so a record stored with a changed title
 * does not match.
 */
const isMadeFrom =
  ({ catalogInstanceId, url, title }: NewProduct) =>
  (product: ProductFragment): boolean =>
    catalogInstanceId
      ? product.catalogInstanceId === catalogInstanceId
      : product.url === url && product.title === title;
