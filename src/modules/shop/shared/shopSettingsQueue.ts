/*
 * Pairs the shop settings query with the queue that orders its reads and writes.
 */
import { GetCommerceStoreSettingsDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';

export const shopSettingsRequest = (accountUuid: string) => ({
  query: GetCommerceStoreSettingsDocument,
  variables: { accountUuid },
});

export const shopSettingsQueue = createQueue({
  // The account is looked up at each refetch, because the queue is created only once.
  refetch: (client, signal) => refetchQuery(shopSettingsRequest(selectedAccountUuid()))(client, signal),
});
