/*
 * Edits, shows, hides and deletes the creator's products, and describes to save how the cache
 * changes before and after the service answers. Edits and storefront switches share saveFields,
 * while a delete builds its own request and afterwards takes the product out of the collections
 * and posts that held it. Deletes and changes of addedStandalone go through afterPendingChange
 * with storefrontOrder; other edits are sent directly. The account is read once at the start of a
 * save and used for both its request and its cache updates.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import {
  DeleteCommerceStoreProductDocument,
  EditCommerceStoreProductDocument,
  GetCommerceStoreProductsForAccountDocument,
} from '@/api/generated/operations';
import type { EditCommerceStoreProductInput, ProductFragment } from '@/api/generated/types';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { isSame } from '@/modules/common';
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import type { Send } from '../groups/groupRequests';
import { requestsOf } from '../groups/requestsOf';
import { storefrontOrder } from '../storefront/shopQueue';
import {
  changeProduct,
  containsProduct,
  readProduct,
  readStorefront,
  removeProduct,
  type Storefront,
} from '../storefront/storefrontCache';
import { useSaveShopChange } from '../storefront/useSaveShopChange';

type ProductFields = Omit<EditCommerceStoreProductInput, 'accountUuid' | 'id'>;

/** Changes of the creator's products. Each resolves to whether it was saved, and reports its own failure. */
export function useProductChanges() {
  const { cache } = useApolloClient();
  const save = useSaveShopChange();

  return useMemo(() => {
    async function saveFields(
      id: string,
      changes: ProductFields,
      { unchanged, batch }: { unchanged?: () => ProductFields; batch?: object },
    ): Promise<ProductFragment | undefined> {
      const accountUuid = selectedAccountUuid();
      // The changes are spread last, so they win over the current values: a cached price of 10
      // with a change to 12 sends 12.
      const variablesWith = (others?: ProductFields) => ({ input: { accountUuid, id, ...others, ...changes } });
      // With unchanged, the variables are passed as a function, so the other fields are read from
      // the cache when save calls it and not when the edit was requested.
      const send = () =>
        save({
          name: 'useEditCommerceStoreProductMutation',
          mutation: EditCommerceStoreProductDocument,
          batch,
          variables: unchanged ? () => variablesWith(unchanged()) : variablesWith(),
          optimisticUpdate: (target) => changeProduct(target, accountUuid, id, changes),
          update(target, { editCommerceStoreProduct: product }) {
            if (!product) return;
            const { vendorDisplayName } = product;
            // The service's values replace the optimistic ones. fieldsOf leaves out
            // vendorDisplayName because it is not one of the fields sent with an edit, so it is
            // added here to reach the cache.
            changeProduct(target, accountUuid, id, { ...fieldsOf(product), vendorDisplayName });
          },
          recoverResponse(refetched) {
            const product = readProduct(refetched, id);
            // Laying the changes over the refetched product must alter nothing. If a price of 12
            // was asked for and the refetched one is 12, the edit counts as saved; if it is still
            // 10, it does not.
            const isChanged = product && isSame({ ...product, ...changes }, product);
            return isChanged ? { editCommerceStoreProduct: product } : undefined;
          },
        });
      // Later moves name indexes, which only change if the product joins or leaves the storefront.
      const isReordered = changes.addedStandalone !== undefined;
      // Both true and false count as a reorder, and the test looks at the requested changes alone,
      // not at the unchanged fields that are sent along with them.
      const { data } = await (isReordered ? afterPendingChange(storefrontOrder, send) : send());
      return data?.editCommerceStoreProduct ?? undefined;
    }

    return {
      editProduct: async (id: string, changes: ProductFields): Promise<boolean> =>
        Boolean(await saveFields(id, changes, { unchanged: () => fieldsOf(readProduct(cache, id)) })),

      /**
       * Shows products on the storefront, or takes them off it. They stay in their collections and posts, and among the
       * creator's products. Resolves to those that were saved, in the order given.
       */
      async setStandalone(
        ids: readonly string[],
        addedStandalone: boolean,
        batch: object = {},
      ): Promise<ProductFragment[]> {
        // Set up before the saves, to notice a switch of accounts while they run. Nothing is
        // undone in that case; the saved products are just not handed to a caller that now works
        // on another account.
        const hasAccountChanged = watchAccount();
        // Promise.all keeps the order of the ids. A save without a product in its answer leaves
        // undefined in its place, which the filter below drops, so one failure does not hide the
        // others.
        const saved = await Promise.all(ids.map((id) => saveFields(id, { addedStandalone }, { batch })));
        if (hasAccountChanged()) return [];
        return saved.filter((product) => product !== undefined);
      },

      async deleteProduct(id: string): Promise<boolean> {
        const accountUuid = selectedAccountUuid();
        const listProducts = () =>
          cache.readQuery({ query: GetCommerceStoreProductsForAccountDocument, variables: { accountUuid } })
            ?.getCommerceStoreProductsForAccount?.storeProducts;
        let groups: ReturnType<typeof groupsWith> = [];

        const { data } = await afterPendingChange(storefrontOrder, () =>
          save({
            name: 'useDeleteCommerceStoreProduct',
            mutation: DeleteCommerceStoreProductDocument,
            variables: { accountUuid, id },
            // Runs as part of the save that afterPendingChange starts, so the groups are those
            // that hold the product then, not those at the time deleteProduct was called.
            onSend: () => (groups = groupsWith(id, readStorefront(cache, accountUuid))),
            optimisticUpdate: (target) => removeProduct(target, accountUuid, id),
            update: (target) => removeProduct(target, accountUuid, id),
            // An empty list passes every, so deleting the last product is recognised too. A list
            // that isn't cached gives undefined, and the delete stays unconfirmed.
            recoverResponse: () =>
              listProducts()?.every((product) => product.id !== id) ? { deleteCommerceStoreProduct: id } : undefined,
          }),
        );
        if (!data) return false;
        // The product is gone whether or not these succeed, so their failures are only logged.
        const sendSilently: Send = (request) => save({ ...request, onFailed: () => undefined });
        // Nothing awaits these requests, so true may be returned while they are still running. A
        // product in two collections and one post leads to three calls, each with the account the
        // delete was made for.
        for (const { requests, group } of groups) {
          void requests.removeProducts(sendSilently, { accountUuid, id: group.id }, [id]);
        }
        return true;
      },
    };
  }, [cache, save]);
}

/** The collections and posts that contain a product, with their requests. */
const groupsWith = (accountProductId: string, storefront: Storefront | undefined) =>
  Object.values(requestsOf).flatMap((requests) =>
    requests
      .list(storefront)
      .filter((group) => containsProduct(group, accountProductId))
      .map((group) => ({ requests, group })),
  );

/** What an edit can change. The service takes these fields together. */
function fieldsOf(product: ProductFragment | undefined): ProductFields {
  // Without a cached product there is nothing to fill in, and the edit sends just its changes.
  if (!product) return {};
  const { active, addedStandalone, currency, image, price, priceVisible, title, url } = product;
  return { active, addedStandalone, currency, image, price, priceVisible, title, url };
}
