/*
 * Reads a short link by uuid through shortLinkQueue and turns a failure into a toast. The callback
 * stays the same while the client does, so an effect can depend on it.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { fetchShortLink, shortLinkQueue, showShortLinkError } from './shortLinkRequests';

export function useGetShortLink() {
  const client = useApolloClient();
  /** Loads the short link into the store. Never rejects. */
  const getShortLink = useCallback(
    (uuid: string) =>
      shortLinkQueue
        .read((signal) => fetchShortLink(uuid)(client, signal), { key: uuid })
        .catch(() => showShortLinkError('read')),
    [client],
  );
  return { getShortLink };
}
