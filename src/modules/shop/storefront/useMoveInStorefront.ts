/*
 * Moves one of the storefront's items in three stages: the optimistic cache shows the move, the
 * request saves it, and the response settles the order. The drop becomes a `ListMove`, which is
 * worked out again against whichever list is current, because the optimistic and confirmed orders
 * can differ while other changes are pending.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { ReorderCommerceStorefrontItemDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import { storefrontOrder } from './shopQueue';
import { listMove, moveInStorefront, readItemOrder, readStorefront, sortStorefront } from './storefrontCache';
import { useSaveShopChange } from './useSaveShopChange';

/** Moves a collection or product to another place among the storefront's items. */
export function useMoveInStorefront() {
  const { cache } = useApolloClient();
  const save = useSaveShopChange();
  return useCallback(
    async (id: string, to: number): Promise<boolean> => {
      const accountUuid = selectedAccountUuid();
      // Reads the optimistic order, since `to` is an index in the list with pending changes
      // applied.
      const move = listMove(readItemOrder(cache, accountUuid, { optimistic: true }), id, to);
      const { data } = await afterPendingChange(storefrontOrder, (dependsOn) =>
        save({
          name: 'useReorderStorefrontItem',
          mutation: ReorderCommerceStorefrontItemDocument,
          variables() {
            // The confirmed order supplies both indexes here. If the item is gone from it, there
            // is no input.
            const found = move(readItemOrder(cache, accountUuid));
            return found && { input: { accountUuid, fromIndex: found.from, toIndex: found.to } };
          },
          // The response contains every item in full, but only the order is new, so `update` writes just that.
          fetchPolicy: 'no-cache',
          dependsOn,
          optimisticUpdate: (target) => moveInStorefront(target, accountUuid, move),
          // Without items in the response the order is empty, so all references tie and the stable
          // sort leaves them in place.
          update: (target, { reorderCommerceStorefrontItem: storefront }) =>
            sortStorefront(target, accountUuid, storefront?.items ?? []),
          recoverResponse() {
            const found = move(readItemOrder(cache, accountUuid));
            // Counts as done if the item is gone or already in its place; the cached storefront
            // then serves as the response.
            const isDone = !found || found.from === found.to;
            const storefront = isDone ? readStorefront(cache, accountUuid) : undefined;
            return storefront && { reorderCommerceStorefrontItem: storefront };
          },
        }),
      );
      return Boolean(data);
    },
    [cache, save],
  );
}
