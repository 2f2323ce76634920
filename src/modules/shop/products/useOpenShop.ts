/*
 * Decides from cached data whether products that were just created are the account's first, and if
 * so turns on the shop and its entry point on links. The returned callback reads the cache and the
 * user store at the moment it is called, so the new products must have been written to the cache
 * before then.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import {
  GetCommerceStoreProductsForAccountDocument,
  GetCommerceStoreSettingsDocument,
} from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { UserStore } from '@/core/user/UserStore';
import { useSetShopEnabled } from '../shared/useSetShopEnabled';
import { useShopSettingsChanges } from '../shared/useShopSettingsChanges';

/**
 * Returns a function to call after products were created. If these are the account's only ones, and neither its page
 * nor its links show the shop, both do from then on.
 */
export function useOpenShop() {
  const { cache } = useApolloClient();
  const { onToggleShopEnabled } = useSetShopEnabled();
  const { setShopEntryPointOnLinksEnabled } = useShopSettingsChanges();

  return useCallback(
    (accountUuid: string, createdCount: number): void => {
      // The user store read below describes the selected account, so a creation that ends after a
      // switch of accounts is dropped.
      if (createdCount === 0 || accountUuid !== selectedAccountUuid()) return;
      const variables = { accountUuid };
      const products = cache.readQuery({ query: GetCommerceStoreProductsForAccountDocument, variables });
      const settings = cache.readQuery({ query: GetCommerceStoreSettingsDocument, variables });
      // The cached list includes the new products: two created and two listed are the first, two
      // created and five listed are not. A list that isn't cached gives undefined, which equals no
      // count.
      const areFirst = products?.getCommerceStoreProductsForAccount?.storeProducts?.length === createdCount;
      // One of the two being on is enough to leave both alone.
      const isShown =
        UserStore.getState().user?.selectedAccount?.isStoreTabEnabled ||
        settings?.getCommerceStore?.shopEntryPointOnLinksEnabled;
      if (!areFirst || isShown) return;
      void onToggleShopEnabled(true);
      void setShopEntryPointOnLinksEnabled(true);
    },
    [cache, onToggleShopEnabled, setShopEntryPointOnLinksEnabled],
  );
}
