import { useCallback } from 'react';
import { ReorderCommerceStorefrontItemDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import { storefrontOrder } from './shopQueue';
import { moveInStorefront, readStorefront, sortStorefront } from './storefrontCache';
import { useSaveShopChange } from './useSaveShopChange';

/** Moves a collection or product from one place among the storefront's items to another. */
export function useMoveInStorefront() {
  const save = useSaveShopChange();
  return useCallback(
    async (id: string, from: number, to: number): Promise<boolean> => {
      const accountUuid = selectedAccountUuid();
      const { data } = await afterPendingChange(storefrontOrder, (dependsOn) =>
        save({
          name: 'useReorderStorefrontItem',
          mutation: ReorderCommerceStorefrontItemDocument,
          variables: { input: { accountUuid, fromIndex: from, toIndex: to } },
          // The response contains every item in full, but only the order is new, so `update` writes just that.
          fetchPolicy: 'no-cache',
          dependsOn,
          optimisticUpdate: (cache) => moveInStorefront(cache, accountUuid, from, to),
          update: (cache, { reorderCommerceStorefrontItem: storefront }) =>
            sortStorefront(cache, accountUuid, storefront?.items ?? []),
          recoverResponse(cache) {
            const storefront = readStorefront(cache, accountUuid);
            return storefront?.items?.[to]?.id === id ? { reorderCommerceStorefrontItem: storefront } : undefined;
          },
        }),
      );
      return Boolean(data);
    },
    [save],
  );
}
