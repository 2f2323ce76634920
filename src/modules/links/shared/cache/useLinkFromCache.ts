import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { readLink } from './linkCache';

/** Reads a link from the cache, without optimistic updates and without a request. */
export function useLinkFromCache() {
  const { cache } = useApolloClient();
  const getLinkFromCache = useCallback((id: number) => readLink(cache, id), [cache]);
  return { getLinkFromCache };
}
