import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { readLink } from './linkCache';

/** Gives a loaded link as the service last confirmed it, without asking. */
export function useLinkFromCache() {
  const { cache } = useApolloClient();
  const getLinkFromCache = useCallback((id: number) => readLink(cache, id), [cache]);
  return { getLinkFromCache };
}
