import type { ApolloCache } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import type { Link } from '../Link';
import { readLinkList } from './linkCache';
import { shownLinks } from './shownLinks';

/** The collection that contains a link, including optimistic updates. Undefined if there is none or it isn't loaded. */
export const readParentCollection = (cache: ApolloCache, id: number): Link | undefined =>
  shownLinks(readLinkList(cache, { optimistic: true })?.items ?? [], LinkStatus.Active).find(({ children }) =>
    children?.some((member) => member.id === id),
  );
