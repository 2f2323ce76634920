import { useCallback } from 'react';
import type { LinkType } from '@/api/generated/enumerations';
import { ChangeLinkTypeDocument } from '@/api/generated/operations';
import { useSaveLinkChange } from './useSaveLinkChange';

/** Makes another kind of a link. Only the service knows what it then looks like. */
export function useChangeLinkType() {
  const save = useSaveLinkChange();
  const changeLinkType = useCallback(
    (id: number, type: LinkType, linkTypeId?: string) =>
      save({ mutation: ChangeLinkTypeDocument, variables: { id, type, linkTypeId } }),
    [save],
  );
  return { changeLinkType };
}
