import type { ApolloClient } from '@apollo/client';
import { GetNotificationsForLinksDocument } from '@/api/generated/operations';
import type { GetNotificationsForLinksQuery } from '@/api/generated/types';
import type { LinkMember } from '@/modules/links/shared/Link';
import type { SentNotification } from './notifyRules';

/** The query for one link's sent notification. The list's own query misses links that it hasn't loaded. */
export const sentRecordQuery = (accountUuid: string, { id, url }: Pick<LinkMember, 'id' | 'url'>) => ({
  query: GetNotificationsForLinksDocument,
  variables: { accountUuid, links: [{ linkId: id, url }] },
});

/** Refetches through the mounted hooks, so that they show the loading state and any error. */
export function refetchSentRecords(client: ApolloClient): void {
  const queries = [...client.getObservableQueries('active')].filter(
    ({ queryName }) => queryName === 'getNotificationsForLinks',
  );
  void Promise.allSettled(queries.map((query) => query.refetch()));
}

export function toSentNotification(
  data: GetNotificationsForLinksQuery | null | undefined,
): SentNotification | undefined {
  const [record] = data?.getNotificationsForLinks?.links ?? [];
  return record?.createdAt ? { createdAt: record.createdAt, recipientCount: record.recipientCount ?? 0 } : undefined;
}

export const toSentRecord = (linkId: number, createdAt: string): GetNotificationsForLinksQuery => ({
  getNotificationsForLinks: {
    __typename: 'NotificationsForLinks',
    links: [{ __typename: 'LinkNotification', linkId, createdAt, recipientCount: null }],
  },
});
