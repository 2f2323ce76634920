/*
 * Points a short link at another URL and copies the saved destination into ShortLinkStore. Updates
 * share shortLinkQueue with the other short-link requests, and a failure shows a toast.
 */
import { UpdateShortLinkDestinationDocument } from '@/api/generated/operations';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { fetchShortLink, shortLinkQueue, showShortLinkError, useShortLinkAccount } from './shortLinkRequests';
import { ShortLinkStore } from './ShortLinkStore';

export function useUpdateShortLinkDestination() {
  const account = useShortLinkAccount('useUpdateShortLinkDestination');
  const save = useSaveChange();

  const updateShortLinkDestination = (uuid: string, destinationUrl: string) =>
    save({
      mutation: UpdateShortLinkDestinationDocument,
      variables: { link: { ...account, uuid, destinationUrl } },
      queue: shortLinkQueue,
      isSaved: ({ updateShortLinkDestination: saved }) => Boolean(saved?.destinationUrl),
      refetch: fetchShortLink(uuid),
      // Decides from the stored link whether an update with a lost response took effect. The URLs
      // must be identical, tracking parameter and anchor included: if the store still has the
      // previous destination, the result is undefined and the update isn't taken as saved.
      recoverResponse: () =>
        ShortLinkStore.getState().getShortLink(uuid)?.destinationUrl === destinationUrl
          ? { updateShortLinkDestination: { __typename: 'ShortLink' as const, destinationUrl } }
          : undefined,
      onSaved: ({ updateShortLinkDestination: saved }) => ShortLinkStore.getState().updateShortLink({ ...saved, uuid }),
      onFailed: () => showShortLinkError('destination'),
    });
  return { updateShortLinkDestination };
}
