import type { ApolloCache } from '@apollo/client';
import type { Link } from './Link';
import { readLinkList } from './linkListCache';

/** The loaded collection in which a link stands right now. */
export const readHolder = (cache: ApolloCache, id: number): Link | undefined =>
  readLinkList(cache, { pending: true })?.items.find(({ children }) => children?.some((member) => member.id === id));
