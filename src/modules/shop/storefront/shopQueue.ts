import {
  GetCommerceStoreItemsForAccountDocument,
  GetCommerceStoreProductsForAccountDocument,
} from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery, type Refetch } from '@/services/graphql/refetch';

/** The storefront, and the creator's products if a screen has loaded them. */
const refetchShop: Refetch = async (client, signal, isAwaited) => {
  const variables = { accountUuid: selectedAccountUuid() };
  const products = { query: GetCommerceStoreProductsForAccountDocument, variables };
  const options = { movesRows: true };
  const refetches = [refetchQuery({ query: GetCommerceStoreItemsForAccountDocument, variables }, options)];
  if (client.readQuery(products)) refetches.push(refetchQuery(products, options));
  await Promise.all(refetches.map((refetch) => refetch(client, signal, isAwaited)));
};

/** Orders the reads and writes of products, collections and posts, which contain each other. */
export const shopQueue = createQueue({ refetch: refetchShop });

/** The subject for `afterPendingChange` of all that changes the order of the storefront's items. */
export const storefrontOrder = 'storefront';
