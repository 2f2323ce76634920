import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { UpdateCorvessaBackendLinkDocument } from '@/api/generated/operations';
import type { UpdateCorvessaBackendLinkInput, UpdateLinkInput } from '@/api/generated/types';
import { changeLink, readLink } from '../cache/linkCache';
import { linkUpdate } from './linkUpdate';
import { useSaveLinkChange, type FailureOptions } from './useSaveLinkChange';

/** Saves a link's title, URL, visibility or status. Pass only the fields that change. */
export function useUpdateLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();

  return useMemo(() => {
    const updateLink = (id: number, input: UpdateLinkInput, options?: FailureOptions) =>
      save({ ...linkUpdate(cache, id, input), ...options });

    /** For links stored in the older backend. `input.id` is that backend's id, `linkId` the cached link's. */
    const updateCorvessaBackendLink = (input: UpdateCorvessaBackendLinkInput, linkId: number) =>
      save({
        mutation: UpdateCorvessaBackendLinkDocument,
        // It replaces the whole link. What the input leaves out is read at sending, so that no earlier change is undone.
        variables: () => ({ input: { context: readLink(cache, linkId)?.context, ...input } }),
        update: (target, { updateCorvessaBackendLink: saved }) => {
          if (!saved) return;
          const settings = typeof saved.context === 'object' ? saved.context : {};
          changeLink(target, linkId, (link) => ({
            ...link,
            title: saved.title,
            context: link.context && { ...link.context, ...settings },
          }));
        },
      });

    return { updateLink, updateCorvessaBackendLink };
  }, [cache, save]);
}
