/*
 * Saves a new path for a short link and puts the service's answer into ShortLinkStore. The update
 * runs through shortLinkQueue, and an answer without a sourceUrl doesn't count as saved. If the
 * response is lost, the link is read again, and the URL then in the store tells whether the change
 * arrived.
 */
import { UpdateShortLinkPathDocument } from '@/api/generated/operations';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { fetchShortLink, shortLinkQueue, showShortLinkError, useShortLinkAccount } from '../shortLinkRequests';
import { ShortLinkStore } from '../ShortLinkStore';
import { parseShortPath } from '../shortLinkUrls';

export function useUpdateShortLinkPath() {
  const { accountUuid } = useShortLinkAccount('useUpdateShortLinkPath');
  const save = useSaveChange();

  const updateShortLinkPath = (uuid: string, path: string) =>
    save({
      mutation: UpdateShortLinkPathDocument,
      variables: { link: { accountUuid, uuid, path } },
      queue: shortLinkQueue,
      isSaved: ({ updateShortLinkPath: saved }) => Boolean(saved?.sourceUrl),
      // After a lost response, the app must not go on sharing a URL that no longer exists.
      refetch: (client, signal) =>
        fetchShortLink(uuid)(client, signal).catch((error: unknown) => {
          ShortLinkStore.getState().removeShortLink(uuid);
          // Thrown again because a catch that returned would turn the failed read into a
          // successful one.
          throw error;
        }),
      // For the path "mugs", a stored URL whose path parses to "mugs" stands in for the lost
      // response. With the link removed from the store, the parsed path is null and nothing is
      // recovered.
      recoverResponse() {
        const sourceUrl = ShortLinkStore.getState().getShortLink(uuid)?.sourceUrl ?? null;
        return parseShortPath(sourceUrl) === path
          ? { updateShortLinkPath: { __typename: 'ShortLink' as const, sourceUrl } }
          : undefined;
      },
      onSaved: ({ updateShortLinkPath: saved }) => ShortLinkStore.getState().updateShortLink({ ...saved, uuid }),
      onFailed: () => showShortLinkError('path'),
    });
  return { updateShortLinkPath };
}
