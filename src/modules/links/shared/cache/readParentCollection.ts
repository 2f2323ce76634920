import type { ApolloCache } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import type { Link } from '../Link';
import { readLink, readLinkList, readListStatus } from './linkCache';
import { shownLinks } from './shownLinks';
import { unlistedPlacementOf } from './UnlistedLinkStore';

/** The collection that contains a link, including optimistic updates. Undefined if there is none or it isn't loaded. */
export function readParentCollection(cache: ApolloCache, id: number): Link | undefined {
  if (readListStatus(cache) === LinkStatus.Archived) {
    const parentId = unlistedPlacementOf(id)?.parent;
    const parent = parentId ? readLink(cache, parentId) : undefined;
    return parent?.status === LinkStatus.Active ? parent : undefined;
  }
  return shownLinks(readLinkList(cache, { optimistic: true })?.items ?? [], LinkStatus.Active).find(({ children }) =>
    children?.some((member) => member.id === id),
  );
}
