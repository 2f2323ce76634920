import type { ApolloCache } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import type { Link } from '../Link';
import { readLinkList } from './linkCache';
import { shownLinks } from './shownLinks';

/** The loaded collection in which a link stands right now. */
export const readHolder = (cache: ApolloCache, id: number): Link | undefined =>
  shownLinks(readLinkList(cache, { optimistic: true })?.items ?? [], LinkStatus.Active).find(({ children }) =>
    children?.some((member) => member.id === id),
  );
