/*
 * Sends a link's notification through the `PendingSendStore`: `send` only schedules `sendNow`, and
 * the store's phase for the link tells whether it can still be undone or is on its way. Once the
 * mutation counts as saved, the sent date goes into the Apollo cache and the link store, and
 * `useNotifyFacts` reads both. A failure shows a toast and loads the sent records again.
 */
import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { SendFollowerNotificationsDocument } from '@/api/generated/operations';
import type { SendFollowerNotificationsMutation } from '@/api/generated/types';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import type { LinkMember } from '@/modules/links/shared/Link';
import { LinkStore } from '@/modules/links/shared/store/LinkStore';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';
import { NothingSaved, saveChange } from '@/services/graphql/saveChange';
import { PendingSendStore, usePendingSendStore } from './PendingSendStore';
import { refetchSentRecords, sentRecordQuery, toSentNotification, toSentRecord } from './sentRecord';

/**
 * Created once for the module, so that sends from different links and screens share it.
 */
const queue = createQueue();

/** Notifies the subscribers of a link, after a few seconds in which that can be undone. */
export function useSendNotification(link: Pick<LinkMember, 'id' | 'url'>) {
  const { accountUuid } = useSelectedAccount();
  const client = useApolloClient();
  const linkId = link.id;
  const phase = usePendingSendStore(({ sends }) => sends.get(linkId)?.phase);
  const sentRecord = sentRecordQuery(accountUuid, link);

  const sendNow = () =>
    saveChange(client, {
      mutation: SendFollowerNotificationsDocument,
      variables: { accountUuid, linkId },
      queue,
      // A response without errors can still say `success: false` or hold no result. Only a strict
      // true counts as saved.
      isSaved: ({ sendFollowerNotifications }) => sendFollowerNotifications?.success === true,
      // The written record has a null recipient count, which `toSentNotification` turns into 0.
      update: (cache, data) => cache.writeQuery({ ...sentRecord, data: toSentRecord(linkId, sentDateOf(data)) }),
      refetch: refetchQuery(sentRecord),
      // A dated record in the cache stands in for the mutation's response. Without one, the result
      // is undefined.
      recoverResponse(cache) {
        const sent = toSentNotification(cache.readQuery(sentRecord));
        return sent && successResponse(sent.createdAt);
      },
      // `useNotifyFacts` falls back to this date when the query's record has none.
      onSaved: (data) => LinkStore.getState().setLinkNotificationSentDate({ linkId, createdAt: sentDateOf(data) }),
      onFailed(error) {
        reportFailure(error);
        // It may have gone out all the same, or from another device. The screen offers no send until it knows.
        refetchSentRecords(client);
      },
    });

  return {
    isUndoable: phase === 'undoable',
    isSending: phase === 'sending',
    send: () => PendingSendStore.getState().schedule(linkId, sendNow),
    undo: () => PendingSendStore.getState().undo(linkId),
  };
}

/**
 * Falls back to the device's clock, because a record without a date wouldn't count as sent.
 */
const sentDateOf = ({ sendFollowerNotifications }: SendFollowerNotificationsMutation): string =>
  sendFollowerNotifications?.data?.createdAt ?? new Date().toISOString();

const successResponse = (createdAt: string): SendFollowerNotificationsMutation => ({
  sendFollowerNotifications: {
    __typename: 'SendFollowerNotificationsResult',
    success: true,
    error: null,
    data: { __typename: 'SentNotification', createdAt },
  },
});

function reportFailure(error: ErrorLike): void {
  // `success: false` is the service's decision, such as a reached limit, and not a fault.
  if (!(error instanceof NothingSaved)) {
    CrashReporting.captureError(CombinedGraphQLErrors.is(error) ? new Error(error.errors[0]?.message) : error);
  }
  // Shown for a refusal as well, although that isn't captured above.
  Toast.show({ type: 'error', title: i18nInstance.t('Global:defaultErrorMessage') });
}
