/*
 * Sends the type change under the link's id, so a link found to be deleted gets its own message,
 * and can rebuild a lost response from the cache.
 */
import { useCallback } from 'react';
import type { LinkType } from '@/api/generated/enumerations';
import { ChangeLinkTypeDocument } from '@/api/generated/operations';
import { readLink } from '../cache/linkCache';
import { hasValues } from './hasValues';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Changes a link's type. There is no optimistic update: only the service knows the new context. */
export function useChangeLinkType() {
  const save = useSaveLinkChange();
  const changeLinkType = useCallback(
    (id: number, type: LinkType, linkTypeId?: string) =>
      save({
        linkId: id,
        mutation: ChangeLinkTypeDocument,
        variables: { id, type, linkTypeId },
        recoverResponse: (cache) => {
          const link = readLink(cache, id);
          // The type alone isn't proof that the change arrived: the context must also pass the
          // check against the requested `linkTypeId`, otherwise no response is recovered.
          return link?.type === type && hasValues(link.context, { linkTypeId }) ? { changeLinkType: link } : undefined;
        },
      }),
    [save],
  );
  return { changeLinkType };
}
