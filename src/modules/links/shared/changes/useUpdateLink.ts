import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { UpdateCorvessaBackendLinkDocument } from '@/api/generated/operations';
import type { UpdateCorvessaBackendLinkInput as BackendInput, UpdateLinkInput } from '@/api/generated/types';
import { changeLink, readLink } from '../cache/linkCache';
import { hasValues } from './hasValues';
import { linkUpdate } from './linkUpdate';
import { useEndSecondRedirect } from './useEndSecondRedirect';
import { useSaveLinkChange, type FailureOptions } from './useSaveLinkChange';

/** Saves a link's title, URL, visibility or status. Pass only the fields that change. */
export function useUpdateLink() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const endSecondRedirect = useEndSecondRedirect();

  return useMemo(() => {
    const updateLink = (id: number, input: UpdateLinkInput, options?: FailureOptions) => {
      const returnsToPage = input.active === true || input.status === LinkStatus.Active;
      const dependsOn = returnsToPage ? endSecondRedirect(id) : undefined;
      return save({ ...linkUpdate(cache, id, input), dependsOn, ...options });
    };

    /**
     * For links stored in the older backend. `input.id` is that backend's id, `linkId` the cached link's. An input
     * that builds on the link is a function, called when the earlier changes have ended.
     */
    const updateCorvessaBackendLink = (
      input: BackendInput | ((cache: ApolloCache) => BackendInput),
      linkId: number,
      { isOptimistic = false } = {},
    ) => {
      const inputFrom = (source: ApolloCache) => (typeof input === 'function' ? input(source) : input);
      let sent: BackendInput | undefined;
      return save({
        linkId,
        mutation: UpdateCorvessaBackendLinkDocument,
        // It replaces the whole link. What the input leaves out is read at sending, so that no earlier change is undone.
        variables: () => {
          sent = { context: readLink(cache, linkId)?.context, ...inputFrom(cache) };
          return { input: sent };
        },
        optimisticUpdate: isOptimistic ? (target) => writeBackendLink(target, linkId, inputFrom(target)) : undefined,
        recoverResponse: () => {
          const link = readLink(cache, linkId);
          const saved = link && {
            __typename: 'CorvessaBackendLink' as const,
            title: link.title ?? '',
            context: link.context,
          };
          const isSaved = saved && sent && hasValues(saved, { title: sent.title, context: sent.context });
          return isSaved ? { updateCorvessaBackendLink: saved } : undefined;
        },
        update: (target, { updateCorvessaBackendLink: saved }) => {
          if (saved) writeBackendLink(target, linkId, saved);
        },
      });
    };

    return { updateLink, updateCorvessaBackendLink };
  }, [cache, endSecondRedirect, save]);
}

/** The older backend's context has no type name, so it is merged into the cached one. */
function writeBackendLink(cache: ApolloCache, id: number, { title, context }: Pick<BackendInput, 'title' | 'context'>) {
  const settings = typeof context === 'object' ? context : {};
  changeLink(cache, id, (link) => ({
    ...link,
    title: title ?? link.title,
    context: link.context && { ...link.context, ...settings },
  }));
}
