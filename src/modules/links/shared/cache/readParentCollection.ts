import type { ApolloCache } from '@apollo/client';
import type { Link } from '../Link';
import { readCollections } from './readCollections';

/** The collection that contains a link, including optimistic updates. Undefined if there is none or it isn't loaded. */
export const readParentCollection = (cache: ApolloCache, id: number): Link | undefined =>
  readCollections(cache).find(({ children }) => children?.some((member) => member.id === id));
