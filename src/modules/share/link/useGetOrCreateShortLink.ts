import { useCallback } from 'react';
import { GetOrCreateShortLinkDocument } from '@/api/generated/operations';
import { useSetLinkModifiers } from '@/modules/links/shared/changes/useSetLinkModifiers';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { shortLinkQueue, showShortLinkError, useShortLinkAccount } from './shortLinkRequests';
import { ShortLinkStore } from './ShortLinkStore';

/** By link id. A screen that opens while the short link is being created joins that request. */
const pendingRequests = new Map<number, Promise<unknown>>();

export function useGetOrCreateShortLink() {
  const { accountId, accountUuid } = useShortLinkAccount('useGetOrCreateShortLink');
  const save = useSaveChange();
  const { setLinkModifiers } = useSetLinkModifiers();

  /** Loads the link's short link into the store, and saves its uuid with the link. Never rejects. */
  const getOrCreateShortLink = useCallback(
    (linkId: number, destinationUrl: string) => {
      const request =
        pendingRequests.get(linkId) ??
        save({
          mutation: GetOrCreateShortLinkDocument,
          variables: { accountId, accountUuid, linkId: String(linkId), destinationUrl },
          queue: shortLinkQueue,
          onSaved({ getOrCreateLink: shortLink }) {
            if (!shortLink) return;
            ShortLinkStore.getState().addShortLink(shortLink);
            ShortLinkStore.getState().rememberUuid(linkId, shortLink.uuid);
            void setLinkModifiers({ id: linkId, modifiers: { shortLinkUuid: shortLink.uuid } });
          },
          onFailed: () => showShortLinkError('create'),
        }).finally(() => pendingRequests.delete(linkId));
      pendingRequests.set(linkId, request);
      return request;
    },
    [accountId, accountUuid, save, setLinkModifiers],
  );
  return { getOrCreateShortLink };
}
